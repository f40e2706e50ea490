namespace Game.Battle;

/// <summary>The buffs that one run offers: those for the hero's weapon, each until it is picked.</summary>
public sealed class ChapterBuffIns : NSConfigObject
{
    private const int _maxCount = 3;

    private int _prevStage;
    private int _bonusCount;
    private bool _isPrepared;
    private List<BuffData> _totalPool = [];
    private List<BuffData> _selectPool = [];

    public TrialStageObject stageObject { get; private set; } = null!;

    /// <summary>The number of the pick that is due at this stage, from 1.</summary>
    public int curChooseBuffCount { get; private set; }

    /// <summary>Number of picks at this stage, without the bonus.</summary>
    public int selectBuffCount { get; private set; }

    public EducationData mainData => stageObject.mainData;

    public BattleObject battleObject => stageObject.battleObject;

    public TrialData trialData => stageObject.trialData;

    public TrialConfig trialConfig => trialData.config;

    private TrialBuffSelectConfig Rules => trialConfig.buffSelect;

    public void initBuff(TrialStageObject stageObject)
    {
        this.stageObject = stageObject;
        _totalPool = [.. Rules.buffList.Select(static id => BuffDataHandler.Instance.dataRoot.getData(id)).OfType<BuffData>()];
        (_selectPool, _isPrepared, _prevStage) = ([], false, -1);
        var entries = trialData.dataRoot.enterCount;
        _bonusCount = Rules.buffBonusCount
            .Where(bonus => entries > 0 && bonus.Value > 0 && entries % bonus.Value == 0)
            .Select(static bonus => bonus.Key).DefaultIfEmpty().Max();
    }

    /// <summary>Whether another pick is due at this stage. If so, this call counts as that pick.</summary>
    public bool checkBuffOption(int stageIndex)
    {
        var place = Rules.buffStage.IndexOf(stageIndex);
        if (place < 0)
            return false;

        if (stageIndex != _prevStage)
            (_prevStage, curChooseBuffCount, selectBuffCount) = (stageIndex, 0, Rules.buffStageCount.ElementAtOrDefault(place));
        else if (curChooseBuffCount >= selectBuffCount + _bonusCount)
            return false;

        curChooseBuffCount++;
        return true;
    }

    /// <summary>
    /// Chooses the buffs that fit the hero's weapon. This is done once in a run, when the weapon is certain. Black buffs come
    /// only in the trial of that weapon.
    /// </summary>
    public void prepareBuff()
    {
        if (_isPrepared)
            return;

        var key = mainData.heroData.suitData?.weapon is { } weapon ? WeaponCategory.Weapons[weapon.config.weaponType].key : null;
        var needBlack = key != null && trialData.dataRoot.trialKey.StartsWith(key, StringComparison.Ordinal);
        _selectPool = _totalPool.FindAll(buff => (needBlack || !buff.config.isBlack) && (key == null || buff.config.tagList.Contains(key)));
        _isPrepared = true;
    }

    public List<BuffData> getSelectBuff()
    {
        List<BuffData> left = [.. _selectPool], offer = [];
        while (offer.Count < _maxCount && left.getRandomOneByRemove() is { } buff)
            offer.Add(buff);
        return offer;
    }

    public void selectBuff(BuffData buffData) => _selectPool.Remove(buffData);

    public string? getBuffBounsTip() => Rules.buffBonusTips.getRandomOne();
}
