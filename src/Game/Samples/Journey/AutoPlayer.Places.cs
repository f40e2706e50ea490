using EducationUI;
using TrialUI;

namespace Game.Samples;

/// <summary>Where it goes, and what it looks for first in each tab and window.</summary>
public sealed partial class AutoPlayer
{
    /// <summary>With so much honour it buys the merchant's wares first.</summary>
    private const double PlentyOfHonor = 500;

    /// <summary>With so much inner force it first goes to the inner arts.</summary>
    private const double PlentyOfInnerForce = 100;

    /// <summary>With so much honour it also pays the merchant for new wares.</summary>
    private const double HonorForNewWares = 2000;

    /// <summary>With so much honour it first goes to the weekly exchange.</summary>
    private const double HonorForExchange = 5000;

    private const string ChestTab = "/tabList/1/", MerchantTab = "/tabList/3/", MerchantShelf = "/list/3/";

    /// <summary>The store's weekly exchange, the last shelf of its tab, takes iron and honour.</summary>
    private const string ExchangeTab = "/tabList/2/", ExchangeShelf = "/list/2/list/3/";

    /// <summary>Number of stages behind the best one from which it uses the breakthrough.</summary>
    private const int LongWay = 20;

    /// <summary>Defeats at one stage after which it resets; with all charges for the reset, one is enough.</summary>
    private const int Stubbornness = 2;

    /// <summary>Windows in which it taps nothing, since it could leave its account or the battle, or put on one set after another.</summary>
    private static readonly HashSet<string> OnlyLooks =
        ["SettingWindow", "AccountSwitchWindow", "AccountDeleteWindow", "QuitTrialWindow", "RateWindow", "LoginWindow", "SuitBonusWindow"];

    /// <summary>The tabs to visit after training, one after each fight; with None, marked elements come first.</summary>
    private static readonly EduTab[] Errands =
        [EduTab.Trial, EduTab.None, EduTab.Equipment, EduTab.Talent, EduTab.Store, EduTab.None, EduTab.Tour];

    /// <summary>Where it has gone in this sitting to spend what it has plenty of.</summary>
    private readonly HashSet<EduTab> sprees = [];

    /// <summary>Whether it has been to the weekly exchange in this sitting.</summary>
    private bool hasExchanged;

    private static bool HasPlentyToExchange => GearHabits.HasPlentyOfIron || Main.mainData.totalHonor >= HonorForExchange;

    private bool WantsToBeginAnew => log.Defeats >= Stubbornness
        || (log.Defeats > 0 && Main.mainData.energyDataRoot.resetEnergyData is { basic: { } charges } && charges.currentShowCount >= charges.limitCount);

    /// <summary>Once in a sitting it first spends what it has plenty of. Without progress it wins trials.</summary>
    private EduTab NextErrand() =>
        Main.mainData.totalShowInternalForce >= PlentyOfInnerForce && sprees.Add(EduTab.Talent) ? EduTab.Talent
        : GearHabits.HasPlentyOfIron && GearHabits.WearsLowLevels && sprees.Add(EduTab.Equipment) ? EduTab.Equipment
        : (HasPlentyToExchange || Main.mainData.totalHonor >= HonorForNewWares) && sprees.Add(EduTab.Store) ? EduTab.Store
        : trials is { IsRestless: true, HasTime: true } && Main.mainData.energyDataRoot.trialEnergyData is { basic.currentShowCount: > 0 } ? EduTab.Trial
        : Errands[log.Errands++ % Errands.Length];

    private Touch? OnPage(int page, UIComponent view)
    {
        var visit = VisitOf(page);
        var errand = (EduTab)page switch
        {
            EduTab.Trial => AtTrials(view, visit),
            EduTab.Store => AtExchange(view, visit) ?? AtChests(view, visit)
                ?? (Main.mainData.totalHonor >= PlentyOfHonor ? AtMerchant(view, visit) : null) ?? Rise(Main.uiNode.storeNode.curPageNode?.list, visit),
            EduTab.Talent when Main.mainData.unlockSystemDataRoot.mindUnlockData.isUnlock => AtInnerArts(view, visit),
            EduTab.Equipment => AtEquipment(view, visit),
            _ => null,
        };
        return errand ?? TryAll(view, visit) ?? Explore(view, visit);
    }

    /// <summary>The trials that pay what the hero grows by come before the marks of all others.</summary>
    private Touch? AtTrials(UIComponent view, Visit visit)
    {
        if (!trials.HasTime)
            return null;
        if (Next(Sight.Named(view, "normalTabBtn"), visit, times: 1) is { } normal)
            return normal;
        return Rise(Main.uiNode.trialNode.list1, visit)
            ?? Next(Sight.MainButtons(view).Where(static aim => aim.IsToUsefulTrial).OrderBy(trials.Weariness), visit, times: 1);
    }

    /// <summary>Scrolls a list back to its beginning, where it was left further down.</summary>
    private static Touch? Rise(UIComponent? list, Visit visit) =>
        list is { Visible: true, Scroll.PosY: > 1 } && visit is { Scrolls: 0 } && visit.Rises++ < 5 ? Drag(list, -0.35f) : null;

    /// <summary>Buys what it can pay at the weekly exchange.</summary>
    private Touch? AtExchange(UIComponent view, Visit visit)
    {
        if (hasExchanged || !HasPlentyToExchange)
            return null;

        var next = Next(Sight.Tabs(view).Where(static tab => tab.Path == ExchangeTab), visit, times: 1)
            ?? Next(Sight.MainButtons(view).Where(static ware => ware.Path.StartsWith(ExchangeShelf, StringComparison.Ordinal)), visit, times: Patience)
            ?? (Sight.LongList(view) is { } list ? Drag(list, 0.35f) : null);
        hasExchanged = next == null;
        return next;
    }

    /// <summary>Opens all chests for which it has keys, as many as it can at once.</summary>
    private Touch? AtChests(UIComponent view, Visit visit) => !Main.mainData.hasOpenableChestByKey() ? null
        : Next(Sight.Tabs(view).Where(static tab => tab.Path == ChestTab), visit, times: 1)
        ?? Next(Sight.Keyholes(view), visit, times: Patience);

    private Touch? AtMerchant(UIComponent view, Visit visit) =>
        Next(Sight.Tabs(view).Where(static tab => tab.Path == MerchantTab), visit, times: 1)
        ?? Next(Sight.MainButtons(view).Where(static ware => ware.Path.StartsWith(MerchantShelf, StringComparison.Ordinal)), visit, times: 1)
        ?? (Main.mainData.totalHonor >= HonorForNewWares ? Next(Sight.Named(view, "refreshBtn"), visit, times: 1) : null);

    /// <summary>Pays with honour if there is a choice, and looks at the whole shelf again.</summary>
    private Touch? ForNewWares(UIComponent view, Visit visit)
    {
        visits.Remove((int)EduTab.Store);
        return Next(Sight.Named(view, "btn2").Concat(Sight.Named(view, "btn1")), visit, times: 1);
    }

    /// <summary>Begins with the loadout that it fights with, and with its piece of the lowest level.</summary>
    private Touch? AtEquipment(UIComponent view, Visit visit) =>
        Next(Sight.Named(view, $"suit{GearHabits.Own?.id}Btn"), visit, times: 1)
        ?? Next(Sight.Named(view, GearHabits.BestOfAll), visit, times: 1)
        ?? Next(Sight.Marked(view).Where(static aim => aim.Target is EquipmentUI.HeroEquipSlotNode).OrderBy(GearHabits.LevelOfPiece), visit,
            times: 1, areMarked: true);

    /// <summary>Spends all inner force on levels, none on an art that could pay the same once more.</summary>
    private Touch? AtInnerArts(UIComponent view, Visit visit) => Next(Sight.Named(view, "tabBtn2"), visit, times: 1)
        ?? Next(Sight.Named(view, "upgradeBtn").Where(static aim => aim.Target is not TalentUI.MindUpgradeBtn { status.SelectedPage: "reset" }), visit,
            times: Patience);

    private static Aim? TabOf(int page) => Sight.Reach(Main.uiNode.tabNode.GetChild($"tabBtn{page}")!, Main);

    /// <summary>The next tap while the battle is shown.</summary>
    private Touch? OnField()
    {
        var auto = Main.battleUINode.autoAttackNode;
        if (Main.battleObject is { canAttack: true, autoAttacking: false } && Sight.Reach(auto, Main) is { } off)
            return Touch.At(off.Place);
        if (!Main.battleObject.isNormalBattle)
            return null;
        if (GearHabits.HoldsTheWeakerWeapon && Sight.Reach(Main.battleUINode.equipmentSkillNode.clickArea, Main) is { } other)
            return Touch.At(other.Place);

        if (looked >= MenuSeconds)
            Fight();
        return SkipWonStages() ?? (fought < FightSeconds ? null : BetweenFights());
    }

    private static Touch? SkipWonStages() =>
        Main.mainData is { breakthroughData.energyData.basic.currentShowCount: > 0 } hub && Main.curStage + LongWay < hub.chapterData!.maxStage
            && UIRoot.VisibleIn(Main.uiNode).OfType<BreakthroughSideBtn>().FirstOrDefault() is { } leap
            ? Tap(Sight.Reach(leap, Main))
            : null;

    /// <summary>
    /// Spends its gold first, and thinks of a reset after a defeat. Then come an errand, marked elements, and the tabs in their
    /// order. The rest follows after the next fight.
    /// </summary>
    private Touch? BetweenFights()
    {
        if (!hasTrained && TabOf((int)EduTab.Training) is { } training)
        {
            hasTrained = true;
            return Touch.At(training.Place);
        }

        if (!hasRunErrand)
        {
            hasRunErrand = true;
            if (NextErrand() is not EduTab.None and var place && TabOf((int)place) is { } first)
                return Touch.At(first.Place);
        }

        if ((Next(Sight.Marked(Main.uiNode), VisitOf(Main), times: 1) ?? Explore(Main.uiNode, VisitOf(Main))) is { } find)
            return find;

        while (++tab <= 6)
        {
            if (TabOf(tab) is { } next)
                return Touch.At(next.Place);
        }

        Fight();
        BeginRound();
        return null;
    }

    private Touch? InWindow(Window window)
    {
        if (!window.Touchable || window.Content is not { } view || window is TeaBreakWindow) // tea closes by itself
            return null;

        var visit = VisitOf(window is HDListWindow ? typeof(HDListWindow) : window); // each event has its turn
        var close = UIRoot.VisibleIn(view).FirstOrDefault(static thing => thing.Name is "closeButton" or "closeBtn" or "cancelBtn");
        var exit = close == null ? null : Tap(Sight.Reach(close, view));
        if (window is TillWindow || OnlyLooks.Contains(window.GetType().Name) || (window is ResetWindow && !WantsToBeginAnew))
            return exit ?? Escape();
        if (window is ResetWindow)
            log.Defeats = Stubbornness - 1; // one more at the same wall will do

        if (window is ReviveWindow)
            return Next(Sight.Named(view, "adsBtn"), visit, times: 1) ?? exit ?? Escape(); // gems are for something lasting

        if (window is StoreRefreshConfirmWindow)
            return ForNewWares(view, visit) ?? exit ?? Escape();
        if (window is TrialWindow && LevelToTry(view) is { } level)
            return level;
        if (window is TrialSuitChooseWindow)
        {
            var byAttack = Sight.MainButtons(view)
                .OrderByDescending(static aim => GearHabits.AttackOf((aim.Target.Parent as TrialSuitChooseCellNode)?.suitData));
            return Next(byAttack, visit, times: 3) ?? exit;
        }

        var isPatient = looked < MenuSeconds || trials.IsInside || (window is TrialWindow && trials.HasTime);
        return (isPatient ? Next(Sight.Spares(view), visit, times: 1) ?? TryAll(view, visit) ?? Explore(view, visit) : null)
            ?? exit ?? Next(Sight.Anything(view), visit, times: 1) ?? Escape();
    }

    /// <summary>Tries the level above the best one once in each run. After a failure it returns to the best one.</summary>
    private Touch? LevelToTry(UIComponent view)
    {
        var levels = UIRoot.VisibleIn(view).OfType<TrialLevelChoseBtn>();
        var best = levels.Where(level => level.trialData is { isUnlocked: true } data && trials.MayTry(data)).MaxBy(static level => level.levelIndex);
        if (best is not { Selected: false } || Sight.Reach(best, view) is not { } aim)
            return null;

        Trace?.Invoke(aim.Path);
        return Touch.At(aim.Place);
    }
}
