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

    /// <summary>What he has been lent and wears now.</summary>
    private HeroLoan? loan;

    public event Action? beginTryUseEquipmentAction;

    public event Action? endTryUseEquipmentAction;

    public TryUseType tryUseType => loan switch { null => TryUseType.None, { Suit: null } => TryUseType.Weapon, _ => TryUseType.Suit };

    public int tryUseWaveRemainCount => loan?.Waves ?? 0;

    public EquipmentInstance? tryUseWeapon => loan is { Suit: null } ? loan.Pieces[0] : null;

    /// <summary>The stage reward that lent the last weapon. The question at its end needs it.</summary>
    public StageRewardData? tryUseEquipmentStageReward { get; private set; }

    public HeroSuitData? tryUseSuitData => loan?.Suit;

    public string? tryUseSuitUserId => tryUseSuitData == null ? null : loan!.LenderId;

    public string? tryUseSuitUserName => tryUseSuitData == null ? null : loan!.LenderName;

    private bool IsInEquipmentTab => mainNode.uiNode?.eduTab == EduTab.Equipment;

    /// <summary>Lends the hero such a weapon, at its highest level and with all skills unlocked.</summary>
    public EquipmentInstance tryUseEquipmentAction(EquipmentConfig config, int remainCount)
    {
        var weapon = new EquipmentInstance();
        weapon.reloadByConfig(config);
        weapon.upgradeLevel(weapon.maxLevel, replace: true);
        weapon.skills.ForEach(static skill => skill.forceUnlock());
        beginTryUseWeapon(weapon, remainCount);
        return weapon;
    }

    public void beginTryUseWeapon(EquipmentInstance weapon, int remainCount) =>
        BeginLoan(new HeroLoan(weapon) { Waves = remainCount, StageReward = tryUseEquipmentStageReward?.id ?? IC.NotFound });

    /// <summary>Lends the hero everything that another player wears.</summary>
    public void tryUseSuit(HeroSuitData suit, string userId, int remainCount, string userName) =>
        BeginLoan(new HeroLoan(suit) { Waves = remainCount, LenderId = userId, LenderName = userName });

    /// <param name="byTips">Whether to tell the player.</param>
    public void endTryUseWeapon(bool byTips)
    {
        if (tryUseType == TryUseType.Weapon)
            EndLoan(byTips);
    }

    /// <param name="byTips">Whether to tell the player.</param>
    public void endTryUseSuit(bool byTips = true)
    {
        if (tryUseType == TryUseType.Suit)
            EndLoan(byTips);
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
        loan = null;
    }

    private EquipmentInstance tryUseEquipmentByStageRewardAction(EquipmentConfig config, int remainCount, StageRewardData? stageReward)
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

    /// <summary>
    /// In the equipment tab he wears what the player looks at. The fight waits for him, whatever the settings say, if he has to fight it in something
    /// else: in what he was lent, or in the loadout chosen for a trial.
    /// </summary>
    private void OnTabChange(EduTab before, EduTab now)
    {
        var isOnRoad = battleObject.isNormalBattle;
        var waits = IsInEquipmentTab && (isOnRoad ? mainData.heroData.Loan != null : battleObject.stageObj is { canToggleWeapon: false });
        mainNode.autoAttackPauseObj?.pause(nameof(Hero), waits);
        var watch = mainNode.Scope.Fresh(nameof(LeaveForgottenTab));
        if (waits)
            watch.EveryFrame(_ => LeaveForgottenTab());
        if (IsInEquipmentTab)
            SuspendLoan();
        else if (isOnRoad)
            ResumeLoan();
    }

    /// <summary>Leads a player who has gone away back to the fight, unless it stops for every page: it would wait for the whole night.</summary>
    private void LeaveForgottenTab()
    {
        if (PopupManager.IsPlayerGone && !mainData.settingData.autoPause)
            mainNode.uiNode.eduTab = EduTab.None;
    }

    private void SuspendLoan()
    {
        if (loan is not { } lent)
            return;

        EndLoan();
        Keep(lent);
    }

    private void ResumeLoan()
    {
        if (loan != null || IsInEquipmentTab || mainData.heroData.Loan is not { Pieces: [var first, ..] } kept)
            return;

        if (kept.Suit == null)
            tryUseEquipmentByStageRewardAction(first.config, kept.Waves, mainData.stageRewardDataRoot?.getData(kept.StageReward));
        else
            BeginLoan(kept);
    }

    private void Keep(HeroLoan? lent)
    {
        mainData.heroData.Loan = lent;
        mainData.saveHero();
    }

    private void BeginLoan(HeroLoan lent)
    {
        EndLoan();
        Wear(lent);
        Keep(lent);
        mainNode.Scope.Drop(WhatNow);
        battleObject.waveOverEvent += BattleObject_waveOverEvent;
        if (lent.Suit == null)
            hurtUnitEvent += tryUseOnHurtUnit;
        beginTryUseEquipmentAction?.Invoke();
        if (IsInEquipmentTab)
            OnTabChange(EduTab.Equipment, EduTab.Equipment);
        if (lent.Suit != null)
            TellOfLoan("借用装备生效", 2.5f);
    }

    private void EndLoan(bool byTips = false)
    {
        if (loan is not { } lent)
            return;

        GiveBack();
        hurtUnitEvent -= tryUseOnHurtUnit;
        battleObject.waveOverEvent -= BattleObject_waveOverEvent;
        if (byTips && lent.Suit == null)
            endTryUseWeaponDisplayText();
        else if (byTips)
            TellOfLoan("借用装备结束", 2);
        Keep(null);
        endTryUseEquipmentAction?.Invoke();
    }

    /// <summary>Changes into what he is lent, or back into his own for null.</summary>
    private void Wear(HeroLoan? next)
    {
        var (before, own) = (loan, ins.data.suitData);
        loan = next;
        if ((next ?? before) is { Suit: not null })
        {
            ChangeOutfit(before?.Suit ?? own, next?.Suit ?? own);
            return;
        }

        if ((before?.Pieces[0] ?? own?.weapon) is { } laidAside)
            removeEquipmentInstance(laidAside);
        if ((next?.Pieces[0] ?? own?.weapon) is { } taken)
            addEquipmentInstance(taken);
        enableEquipmentSuit();
    }

    /// <summary>He has his own on again, and forgets the lent pieces.</summary>
    private void GiveBack()
    {
        var pieces = loan!.Pieces;
        Wear(null);
        pieces.ForEach(piece => removeEquipmentInstance(piece, disable: false, remove: true));
    }

    private void BattleObject_waveOverEvent()
    {
        if (loan == null)
            return;

        if (--loan.Waves > 0)
            mainData.saveHero();
        else if (loan.Suit != null)
            endTryUseSuit();
        else
            endTryUseWeaponByWaveOver();
    }

    /// <summary>Asks whether to show the player where such weapons are found, as soon as he is back on the road.</summary>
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
