namespace Game.Battle;

/// <summary>
/// Borrowed equipment for some waves of the main journey: a good weapon from a stage, or everything that a friend wears. A new
/// loan ends the old one. During a trial the loan is suspended, and while he stands in the equipment tab, which shows what he owns;
/// <see cref="HeroLoan"/> keeps it.
/// </summary>
public partial class Hero
{
    private const float RemarkDelay = 0.5f;

    /// <summary>The question at the end of a loan, while it waits for the player.</summary>
    private const string WhatNow = nameof(AdventureFinishWindow);

    /// <summary>For each stage reward: the task to which the player is led to get the lent weapon for himself.</summary>
    private static readonly Dictionary<int, int> TasksByStageReward = new()
    {
        [31] = TaskType.CQBX, [51] = TaskType.CQBX, [61] = TaskType.CQBX, [71] = TaskType.CQBX, [81] = TaskType.CQBX,
        [91] = TaskType.CQBX,
        [121] = TaskType.GMZTLB, [141] = TaskType.GMZTLB, [171] = TaskType.GMZTLB, [191] = TaskType.GMZTLB,
    };

    public event Action? beginTryUseEquipmentAction;

    public event Action? endTryUseEquipmentAction;

    public TryUseType tryUseType { get; private set; }

    public int tryUseWaveRemainCount { get; private set; }

    public EquipmentInstance? tryUseWeapon { get; private set; }

    /// <summary>The stage reward that lent the weapon.</summary>
    public StageRewardData? tryUseEquipmentStageReward { get; private set; }

    public HeroSuitData? tryUseSuitData { get; private set; }

    public string? tryUseSuitUserId { get; private set; }

    public string? tryUseSuitUserName { get; private set; }

    private bool IsInEquipmentTab => mainNode.uiNode?.eduTab == EduTab.Equipment;

    /// <summary>Lends the hero such a weapon, at its highest level and with all skills unlocked.</summary>
    public EquipmentInstance tryUseEquipmentAction(EquipmentConfig config, int remainCount)
    {
        EndLoan();
        var weapon = new EquipmentInstance();
        weapon.reloadByConfig(config);
        weapon.upgradeLevel(weapon.maxLevel, replace: true);
        weapon.skills.ForEach(static skill => skill.forceUnlock());
        hurtUnitEvent += tryUseOnHurtUnit;
        beginTryUseWeapon(weapon, remainCount);
        return weapon;
    }

    public void beginTryUseWeapon(EquipmentInstance weapon, int remainCount)
    {
        (tryUseType, tryUseWeapon) = (TryUseType.Weapon, weapon);
        if (ins.data.suitData?.weapon is { } own)
            removeEquipmentInstance(own);
        addEquipmentInstance(weapon);
        enableEquipmentSuit();
        BeginLoan(new HeroLoan { Pieces = [weapon], Waves = remainCount, StageReward = tryUseEquipmentStageReward?.id ?? IC.NotFound });
    }

    /// <param name="byTips">Whether to tell the player.</param>
    public void endTryUseWeapon(bool byTips)
    {
        if (tryUseWeapon is not { } lent)
            return;

        (tryUseType, tryUseWeapon) = (TryUseType.None, null);
        hurtUnitEvent -= tryUseOnHurtUnit;
        removeEquipmentInstance(lent, remove: true);
        if (ins.data.suitData?.weapon is { } own)
            addEquipmentInstance(own);
        enableEquipmentSuit();
        if (byTips)
            endTryUseWeaponDisplayText();
        FinishLoan();
    }

    /// <summary>Lends the hero everything that another player wears.</summary>
    public void tryUseSuit(HeroSuitData suit, string userId, int remainCount, string userName)
    {
        EndLoan();
        (tryUseType, tryUseSuitData, tryUseSuitUserId, tryUseSuitUserName) = (TryUseType.Suit, suit, userId, userName);
        ChangeOutfit(ins.data.suitData, suit);
        BeginLoan(new HeroLoan { Pieces = [.. suit.equipments.Values], Waves = remainCount, LenderId = userId, LenderName = userName });
        TellOfLoan("借用装备生效", 2.5f);
    }

    /// <param name="byTips">Whether to tell the player.</param>
    public void endTryUseSuit(bool byTips = true)
    {
        if (tryUseSuitData is not { } lent)
            return;

        GiveBack(lent);
        if (byTips)
            TellOfLoan("借用装备结束", 2);
        FinishLoan();
    }

    private void GiveBack(HeroSuitData lent)
    {
        (tryUseType, tryUseSuitData, tryUseSuitUserId) = (TryUseType.None, null, null);
        ChangeOutfit(lent, ins.data.suitData);
        foreach (var piece in lent.equipments.Values)
            removeEquipmentInstance(piece, disable: false, remove: true);
    }

    /// <summary>Looks at the hero as he is with only his own equipment: in a trial he has no other.</summary>
    public T WithoutLoan<T>(Func<T> look)
    {
        var (kind, weapon, suit, own) = (tryUseType, tryUseWeapon, tryUseSuitData, ins.data.suitData);
        if (kind == TryUseType.None)
            return look();

        (tryUseType, tryUseWeapon, tryUseSuitData) = (TryUseType.None, null, null);
        if (weapon != null)
            removeEquipmentInstance(weapon);
        ChangeOutfit(suit, own);
        try
        {
            return look();
        }
        finally
        {
            (tryUseType, tryUseWeapon, tryUseSuitData) = (kind, weapon, suit);
            ChangeOutfit(own, suit ?? own);
            if (weapon != null)
                ChangeClothes(() => addEquipmentInstance(weapon));
        }
    }

    /// <summary>Looks at the hero, who has no loan, as he would be in what an ally wears.</summary>
    public T WithLoan<T>(HeroSuitData lent, Func<T> look)
    {
        (tryUseType, tryUseSuitData) = (TryUseType.Suit, lent);
        ChangeOutfit(ins.data.suitData, lent);
        var seen = look();
        GiveBack(lent);
        return seen;
    }

    private void startTryUseEquipment()
    {
        if (!isNormal)
            return;

        mainData.tryUseEquipmentAction = tryUseEquipmentByStageRewardAction;
        mainNode.uiNode?.tabChangeEvent += OnTabChange;
        ResumeLoan(); // the first battle is on the road
    }

    private void stopTryUseEquipment()
    {
        if (isNormal)
            mainData.tryUseEquipmentAction = null;
        mainNode.uiNode?.tabChangeEvent -= OnTabChange;
        battleObject.waveOverEvent -= BattleObject_waveOverEvent;
        beginTryUseEquipmentAction = endTryUseEquipmentAction = null;
        (tryUseType, tryUseWeapon, tryUseSuitData) = (TryUseType.None, null, null);
    }

    private EquipmentInstance tryUseEquipmentByStageRewardAction(
        EquipmentConfig config, int remainCount, StageRewardData? stageReward)
    {
        tryUseEquipmentStageReward = stageReward;
        return tryUseEquipmentAction(config, remainCount);
    }

    private void tryUseWeaponByStartChapter(ISimpleChapterData chapterData)
    {
        if (chapterData.chapterMode == ChapterMode.Normal)
            ResumeLoan();
        else
            SuspendLoan();
    }

    /// <summary>In the equipment tab he lays aside what he was lent. The fight waits for him, whatever the settings say: he may need it there.</summary>
    private void OnTabChange(EduTab before, EduTab now)
    {
        var isOnRoad = battleObject.isNormalBattle;
        mainNode.autoAttackPauseObj?.pause(nameof(HeroLoan), IsInEquipmentTab && isOnRoad && mainData.heroData.Loan != null);
        if (IsInEquipmentTab)
            SuspendLoan();
        else if (isOnRoad)
            ResumeLoan();
    }

    private void SuspendLoan()
    {
        if (tryUseType == TryUseType.None)
            return;

        var loan = mainData.heroData.Loan;
        EndLoan();
        Keep(loan);
    }

    private void ResumeLoan()
    {
        if (tryUseType != TryUseType.None || IsInEquipmentTab || mainData.heroData.Loan is not { Pieces: [var first, ..] } loan)
            return;

        if (loan.LenderId.Length > 0)
        {
            tryUseSuit(HeroSuitData.Of(loan.Pieces), loan.LenderId, loan.Waves, loan.LenderName);
            return;
        }

        tryUseEquipmentStageReward = mainData.stageRewardDataRoot?.getData(loan.StageReward);
        tryUseEquipmentAction(first.config, loan.Waves);
    }

    private void Keep(HeroLoan? loan)
    {
        mainData.heroData.Loan = loan;
        mainData.saveHero();
    }

    private void BeginLoan(HeroLoan loan)
    {
        Keep(loan);
        tryUseWaveRemainCount = loan.Waves;
        mainNode.Scope.Drop(WhatNow);
        battleObject.waveOverEvent += BattleObject_waveOverEvent;
        beginTryUseEquipmentAction?.Invoke();
        if (IsInEquipmentTab)
            OnTabChange(EduTab.Equipment, EduTab.Equipment);
    }

    private void FinishLoan()
    {
        Keep(null);
        battleObject.waveOverEvent -= BattleObject_waveOverEvent;
        endTryUseEquipmentAction?.Invoke();
    }

    /// <summary>Ends the loan without telling the player.</summary>
    private void EndLoan()
    {
        endTryUseWeapon(byTips: false);
        endTryUseSuit(byTips: false);
    }

    private void BattleObject_waveOverEvent()
    {
        if (--tryUseWaveRemainCount > 0)
        {
            mainData.heroData.Loan?.Waves = tryUseWaveRemainCount;
            mainData.saveHero();
            return;
        }

        if (tryUseType == TryUseType.Suit)
            endTryUseSuit();
        else
            endTryUseWeaponByWaveOver();
    }

    private void endTryUseWeaponByWaveOver()
    {
        endTryUseWeapon(byTips: true);
        if (tryUseEquipmentStageReward == null)
            return;

        mainNode.Scope.Fresh(WhatNow).EveryFrame(_ =>
        {
            if (!mainNode.WatchesRoad)
                return; // he is in a window, on a page or in a trial

            mainNode.Scope.Drop(WhatNow);
            PopupManager.Instance.ShowWindow(new AdventureFinishWindow(
                LocalizedUtils.StringForKey("神兵试用结束，此刻你想的是？"), LocalizedUtils.StringForKey("哪里可以获得神兵？"),
                LocalizedUtils.StringForKey("继续战斗"), endTryUseWeaponCallback1, endTryUseWeaponDisplayText));
        });
    }

    private void endTryUseWeaponCallback1()
    {
        if (TasksByStageReward.TryGetValue(tryUseEquipmentStageReward?.id ?? IC.NotFound, out var task))
            mainNode.doTaskGuideActionByTaskType(task);
        tryUseEquipmentStageReward = null;
        endTryUseWeaponDisplayText();
    }

    private void endTryUseWeaponDisplayText() => TellOfLoan("武器试用结束", 2);

    private void TellOfLoan(string sentence, float seconds) =>
        textObject.addText("endEquipmentTryUse", LocalizedUtils.StringForKey(sentence), seconds, page: "normal");

    /// <summary>Lets the hero make a remark when the lent weapon first does more than a normal strike.</summary>
    private void tryUseOnHurtUnit(UnitHurtParameters hit)
    {
        if (hit.normal || hit.targetUnit == this)
            return;

        hurtUnitEvent -= tryUseOnHurtUnit;
        if (mainData.heroDialogueDataRoot?.getCurrentDialogueString(HeroDialogueKey.WeaponTryUse) is not { Length: > 0 } line)
            return;

        startDialogue(LocalizedUtils.StringForKey(line), RemarkDelay);
        mainData.updateHeroDialogue(HeroDialogueKey.WeaponTryUse);
    }
}
