namespace Game.Events;

public enum HDDiceMapStatus
{
    Lock = 0, Unlock = 1, Finish = 2, Claim = 3,
}

/// <summary>The result of a move.</summary>
public sealed class HDDiceMapResult
{
    /// <summary>Steps left over at the end of the map.</summary>
    public int step { get; init; }

    /// <summary>The tile on which the piece has landed; null when the map was finished.</summary>
    public HDDiceRewardData? rewardData { get; init; }

    public SimpleRewardListConfig? reward { get; set; }

    /// <summary>The boost that no tile has used yet.</summary>
    public float rate { get; set; }
}

/// <summary>One lap of a dice board: its tiles, and where the piece stands.</summary>
public sealed partial class HDDiceMapData : UnitSimpleData<HDDiceMapConfig>
{
    public const int TileCount = 16;

    public event Action? statusChangeEvent;

    public HDContentData parent { get; internal set; } = null!;

    public HDDiceMapStatus status { get; private set; }

    /// <summary>How often the map has been dealt.</summary>
    [Saved("c")] public int count { get; private set; }

    [Saved("i")] public int index { get; private set; }

    public List<HDDiceRewardData> instanceDatas { get; private set; } = [];

    /// <summary>The number of the map's latest lap, counted from 1 over all maps.</summary>
    public int Lap => id + parent.diceMapList.Count * (count - 1);

    /// <summary>Finds places for a number of things in a list, evenly apart.</summary>
    public static List<int> getIndexByCount(int listCount, int count)
    {
        List<int> all = [.. Enumerable.Range(0, listCount)];
        if (count >= listCount)
            return all;

        List<int> found = [];
        var gap = Math.Max((float)listCount / (count + 1), 1);
        for (var sum = gap; found.Count < count && MathF.Round(sum) < listCount; sum += gap)
            found.Add((int)MathF.Round(sum));
        all.RemoveAll(found.Contains);
        while (found.Count < count)
            found.Add(all.getRandomOneByRemove());
        return found;
    }

    /// <summary>Deals the tiles anew and puts the piece on the start.</summary>
    public void unlock(int maxStage)
    {
        (count, index) = (count + 1, 0);
        SetStatus(HDDiceMapStatus.Unlock);
        instanceDatas = [.. Enumerable.Range(0, TileCount).Select(place => TileAt(place, null))];
        instanceDatas[0].type = HDDiceRewardType.Start;
        Deal(config.eventCount, HDDiceRewardType.Event, static () => 0);
        Deal(config.rewardCount, HDDiceRewardType.Reward, () => config.rewardPoolConfig?.list.getRandomOne() ?? 0);

        List<int> bag = [];
        Deal(TileCount, HDDiceRewardType.Reward, () =>
        {
            if (bag.Count == 0)
                bag.AddRange(config.defaultPoolConfig?.list ?? []);
            return bag.getRandomOneByRemove();
        });
        instanceDatas.ForEach(tile => tile.updateContent(parent, this, maxStage));
    }

    public void reset(int maxStage)
    {
        (count, index) = (0, 0);
        SetStatus(HDDiceMapStatus.Lock);
        if (id == 1)
            unlock(maxStage);
    }

    public void reloadContent(HDContentData content, int maxStage) =>
        instanceDatas.ForEach(tile => tile.updateContent(content, this, maxStage, forceUpdate: false));

    /// <param name="passReward">Whether every tile on the way pays, not only the last.</param>
    /// <param name="rate">The boost for the first tile that pays.</param>
    /// <returns>Null if the piece is not on this map.</returns>
    public HDDiceMapResult? addDice(int step, bool passReward = false, float rate = 0)
    {
        if (status != HDDiceMapStatus.Unlock)
            return null;

        var (from, target) = (index, index + step);
        index = Math.Clamp(target, 1, TileCount - 1);
        var result = new HDDiceMapResult
        {
            step = Math.Max(target - TileCount, 0),
            rewardData = target < TileCount ? instanceDatas[index] : null,
            reward = passReward ? [] : null,
            rate = rate,
        };
        if (target >= TileCount)
            SetStatus(HDDiceMapStatus.Finish);

        var (first, last) = step > 0 ? (from + 1, index) : (index, from - 1);
        bool Pays(HDDiceRewardData tile) => passReward ? tile.index >= first && tile.index <= last : tile == result.rewardData;
        foreach (var tile in instanceDatas.Where(Pays))
        {
            if (tile.rewardList == null)
                continue;

            tile.updateRate(result.rate);
            (result.reward ??= []).AddList(tile.rewardList);
            result.rate = 0;
        }

        return result;
    }

    public bool claim()
    {
        if (status != HDDiceMapStatus.Finish)
            return false;

        SetStatus(HDDiceMapStatus.Claim);
        return true;
    }

    /// <summary>The tile to boost: the next one that is not boosted yet, else any such tile, else any that pays.</summary>
    public HDDiceRewardData? getRewardByIndex(int index) =>
        instanceDatas.Find(tile => tile.index >= index && tile.canMulReward)
        ?? instanceDatas.FindAll(static tile => tile.canMulReward).getRandomOne()
        ?? instanceDatas.FindAll(static tile => tile.type == HDDiceRewardType.Reward).getRandomOne();

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData.setInt("s", (int)status);
        cacheData.setList("r", instanceDatas.ConvertAll(static object? (tile) => tile.toCacheData()));
        return base.toCacheData();
    }

    protected override void reloadDataByData(Dictionary<string, object?>? parameters)
    {
        base.reloadDataByData(parameters);
        SetStatus((HDDiceMapStatus)parameters.intValue("s"));
        instanceDatas = [.. parameters.dictionaryListValue("r").Select((saved, place) => TileAt(place, saved))];
    }

    private HDDiceRewardData TileAt(int place, Dictionary<string, object?>? saved)
    {
        var tile = new HDDiceRewardData { index = place };
        tile.reloadData(saved, config);
        return tile;
    }

    private void Deal(int howMany, HDDiceRewardType type, Func<int> drawReward)
    {
        var free = instanceDatas.FindAll(static tile => tile.type == HDDiceRewardType.None);
        foreach (var place in getIndexByCount(free.Count, howMany))
            (free[place].type, free[place].reward) = (type, drawReward());
    }

    private void SetStatus(HDDiceMapStatus next)
    {
        if (status == next)
            return;

        status = next;
        statusChangeEvent?.Invoke();
    }
}
