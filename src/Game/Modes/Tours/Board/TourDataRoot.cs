namespace Game.Modes;

/// <summary>The player's board: the hero's cell, the multiplier, and drawn results.</summary>
public sealed partial class TourDataRoot : SimpleDataRoot<TourConfig, TourData, TourConfigRoot>, IUpdateTimeObject
{
    private const int Faces = 6;

    private bool hasNewDice;

    /// <summary>Raised before the badge is lit; a listener may prevent it.</summary>
    public event Action<BoolParameters>? diceRedPointStatusCanChangeEvent;

    public event Action? diceRedPointStatusChangeEvent;

    public Dictionary<int, TourRewardData> reward { get; } = [];
    public TourFriendChestData friendChest { get; } = new();
    public TourDiceSequenceData diceSequence { get; } = new();
    public TourDiceAutoData diceAuto { get; } = new();

    /// <summary>The hero's cell as an index of <c>dataList</c>.</summary>
    [Saved] public int index { get; private set; }

    /// <summary>The multiplier: the number of dice for a roll, and the factor of its reward.</summary>
    [Saved] public int rate { get; private set; } = 1;

    /// <summary>The dice that are paid and thrown, while the hero has not moved yet; both 0 otherwise.</summary>
    public (int First, int Second) Thrown { get; private set; }

    public SimpleRewardListConfig? finalBaseReward => reward.GetValueOrDefault(TourConfigRoot.BaseRewardId)?.config.finalReward;

    public bool showDiceRedPoint
    {
        get => hasNewDice;
        set => Watched.SetBadge(ref hasNewDice, value, diceRedPointStatusCanChangeEvent, diceRedPointStatusChangeEvent);
    }

    public void RaiseDiceRedPointChange() => diceRedPointStatusChangeEvent?.Invoke();

    public void getStep(out int step1, out int step2)
    {
        if (diceSequence.getCurId() is var total and not TourDiceSequenceData.Over)
        {
            // Both dice must show 1 to 6 and add up to the total.
            var first = Math.Max(IntConvert.toCCRandomIndex(total), 1);
            step1 = Math.Min(Math.Max(first, total - Faces), Faces);
            step2 = total - step1;
        }
        else
        {
            step1 = IntConvert.toCCRandomIndex(Faces) + 1;
            step2 = IntConvert.toCCRandomIndex(Faces) + 1;
        }

        Thrown = (step1, step2);
    }

    /// <summary>Moves the hero. The start cell is only reached by completing the round.</summary>
    public TourDiceResult addStep(int step)
    {
        Thrown = default;
        var place = index + step;
        index = place < dataList.Count ? Math.Max(place, 1) : place - dataList.Count;
        return new TourDiceResult(dataList.ElementAtOrDefault(index));
    }

    /// <summary>Silver grows with the house that the player is building.</summary>
    public void ScaleRewards(HouseData house)
    {
        foreach (var kind in config.reward.Values.Where(static kind => kind.reward.count > 0 && kind.house.Count > 0))
            kind.houseReward = kind.reward * kind.getHouseRate(house.id);
        foreach (var kind in reward.Values)
            kind.reloadReward(house);
    }

    public void updateRate(int rate) => this.rate = rate;

    public bool updateByNtpTime(int ntpTime) => friendChest.updateByNtpTime(ntpTime);

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData.setInt("t1", Thrown.First);
        cacheData.setInt("t2", Thrown.Second);
        cacheData.setBool("sdrp", hasNewDice);
        cacheData["fc"] = friendChest.toCacheData();
        cacheData["ds"] = diceSequence.toCacheData();
        cacheData["da"] = diceAuto.toCacheData();
        return base.toCacheData();
    }

    protected override void updateValue()
    {
        base.updateValue();
        foreach (var cell in dataList)
            cell.reload(this);
        Global.Instance.addUpdateTime(this, TourDataHandler.Instance);
    }

    protected override void Load(Dictionary<string, object?>? saved)
    {
        reward.Clear();
        loadUserDataByDict(saved, "rw", reward, config.reward);
        friendChest.reloadByData(saved.dictionaryValue("fc"), config.friendChest);
        diceSequence.reloadByData(saved.dictionaryValue("ds"), config.diceSequence);
        diceAuto.reloadByData(saved.dictionaryValue("da"), config.diceAuto);
        Thrown = (saved.intValue("t1"), saved.intValue("t2"));
        hasNewDice = saved.boolValue("sdrp");
    }
}

/// <param name="tourData">The cell that was reached.</param>
public sealed record TourDiceResult(TourData? tourData);
