using System.Collections;
using EducationUI;
using TrialUI;
using Engine.Window;

namespace Game.Samples;

/// <summary>
/// An automatic player for measuring the game's balance. It uses real taps: it follows the tutorial's hand, then every badge, presses the main
/// buttons of whatever opens, resets when it is stuck, and buys nothing at the till.
/// </summary>
public sealed class AutoPlayer : Component
{
    /// <summary>Seconds between two looks at the screen.</summary>
    private const float Pace = 0.3f;

    /// <summary>How often it taps one marked element in a visit of its window.</summary>
    private const int Patience = 60;

    /// <summary>Fractions of the playing time for trials: usually, and when nothing else brings progress.</summary>
    private const double TrialShare = 0.3, RestlessTrialShare = 0.45;

    /// <summary>Seconds of trials at a stretch, after which it spends as long on the road as in further trials.</summary>
    private const double LongestSpree = 480;

    /// <summary>Seconds between two trials of events.</summary>
    private const double EventPause = 900;

    /// <summary>Seconds between two looks at all badges.</summary>
    private const double BadgePause = 2;

    /// <summary>Hours without progress after which it enters all kinds of trials in turn.</summary>
    private const double Restlessness = 0.1;

    /// <summary>Number of stages behind the best one from which it uses the breakthrough.</summary>
    private const int LongWay = 20;

    /// <summary>Number of unknown elements that it tries in one visit, after all useful ones.</summary>
    private const int Curiosity = 4;

    /// <summary>Defeats at one stage after which it resets; with all charges for the reset, one is enough.</summary>
    private const int Stubbornness = 2;

    /// <summary>Seconds of fighting between two looks into tabs and side buttons, and seconds for such a look.</summary>
    private const double FightSeconds = 120, MenuSeconds = 60;

    /// <summary>The button that raises a piece by many levels at once. It is only pressed with plenty of iron.</summary>
    private const string AllIronForOne = "yjBtn";

    private const double PlentyOfIron = 20_000;

    /// <summary>The button that puts on the best pieces.</summary>
    private const string BestOfAll = "autoEquipBtn";

    /// <summary>With so much honour it buys the merchant's wares first.</summary>
    private const double PlentyOfHonor = 500;

    /// <summary>With so much inner force it first goes to the inner arts.</summary>
    private const double PlentyOfInnerForce = 100;

    /// <summary>With so much honour it also pays the merchant for new wares.</summary>
    private const double HonorForNewWares = 2000;

    private const string MerchantTab = "/tabList/3/", MerchantShelf = "/list/3/";

    /// <summary>Windows in which it taps nothing, since it could leave its account or the battle, or put on one set after another.</summary>
    private static readonly HashSet<string> OnlyLooks =
        ["SettingWindow", "AccountSwitchWindow", "AccountDeleteWindow", "QuitTrialWindow", "RateWindow", "LoginWindow", "SuitBonusWindow"];

    /// <summary>The tabs to visit after training, one after each fight; with None, marked elements come first.</summary>
    private static readonly EduTab[] Errands =
        [EduTab.Trial, EduTab.None, EduTab.Equipment, EduTab.Talent, EduTab.Store, EduTab.None, EduTab.Tour];

    private readonly Dictionary<object, Visit> visits = [];
    private readonly Dictionary<string, int> foughtTrials = [];
    private readonly HashSet<TrialData> ventured = [];

    /// <summary>Where it has gone in this sitting to spend what it has plenty of.</summary>
    private readonly HashSet<EduTab> sprees = [];

    /// <summary>How often it opened each event in the list of them.</summary>
    private readonly Dictionary<string, int> opened = [];

    private JourneyLog log = null!;
    private int tab;
    private double played, away, spree, nextEvent, nextLookAtBadges, lastLook, fought = FightSeconds, looked;
    private (int Stage, int Resets) reached;
    private (Visit Visit, string Path)? latest;
    private object? lastTop;
    private string scene = "";

    /// <summary>The trial whose entrance it tapped last.</summary>
    private string? door;

    private bool wasInTrial, hasTrained, hasRunErrand;

    /// <summary>Gets a line for each tap that it chose itself.</summary>
    public static Action<string>? Trace { get; set; }

    private static EducationNode Main => EducationNode.Instance!;

    private static bool HoldsTheWeakerWeapon => Main.battleObject.hero is { canToggle: true, tryUseType: TryUseType.None }
        && Main.mainData.heroData.suitData is { next: { weapon: not null } other } worn && AttackOf(other) > AttackOf(worn) * 1.05;

    private static bool HasPlentyOfIron => Main.mainData.resourceShowCount(Resource.Iron) >= PlentyOfIron;

    private bool IsRestless => log.Standstill > Restlessness;

    /// <summary>The first minute of trials is always allowed.</summary>
    private bool HasTimeForTrials => spree < LongestSpree && away < 60 + played * (IsRestless ? RestlessTrialShare : TrialShare);

    /// <summary>Trials of events come after the others, and seldom: they take minutes and make the hero no stronger.</summary>
    private bool MayEnter(Aim aim) => HasTimeForTrials && (!aim.IsEventEntry || (foughtTrials.Count > 0 && played >= nextEvent));

    private bool WantsToBeginAnew => log.Defeats >= Stubbornness
        || (log.Defeats > 0 && Main.mainData.energyDataRoot.resetEnergyData is { basic: { } charges } && charges.currentShowCount >= charges.limitCount);

    /// <summary>Starts the player, for all scenes of this run.</summary>
    public static AutoPlayer Begin(JourneyLog? log = null)
    {
        var player = new SceneObject(nameof(AutoPlayer)) { Persistent = true }.Add<AutoPlayer>();
        player.log = log ?? new JourneyLog();
        return player;
    }

    /// <summary>Ends a sitting.</summary>
    public void Leave() => log.EndSitting(Main.redPointManager.LitByThemselves);

    protected override void OnStarted()
    {
        lastLook = Time.SinceStart;
        StartRoutine(Play());
    }

    private IEnumerator Play()
    {
        while (true)
        {
            yield return Wait.Real(Pace);
            if (!SamplePlayer.IsOnMainScreen)
                continue;

            Watch();
            if (Choose() is not { } touch)
                continue;

            Input.Add(new InputEvent(InputKind.TouchBegan) { Position = touch.From });
            for (var part = 1; part <= (touch.IsLong ? 24 : 4); part++)
            {
                yield return null;
                if (touch.To != touch.From)
                    Input.Add(new InputEvent(InputKind.TouchMoved) { Position = Vector2.Lerp(touch.From, touch.To, part / 4f) });
            }

            Input.Add(new InputEvent(InputKind.TouchEnded) { Position = touch.To });
        }
    }

    private void Watch()
    {
        var seconds = Time.SinceStart - lastLook;
        lastLook += seconds;
        var inTrial = !Main.battleObject.isNormalBattle;
        if (UIRoot.Instance.TopWindow != null || Main.uiNode.type.SelectedIndex > 0)
            looked += seconds;
        else
            fought += seconds;
        spree = inTrial ? spree + seconds : Math.Max(0, spree - seconds);
        var isHimself = Main.battleObject is { isNormalBattle: true, hero.tryUseType: TryUseType.None };
        var standstill = log.Standstill;
        log.Note(seconds, Main.mainData.chapterData!.maxStage + 1, isHimself ? StrengthOf(Main.battleObject.hero) : 0);
        if (log.Standstill < standstill && standstill > Restlessness)
            Trace?.Invoke(FormattableString.Invariant($"(progress after {standstill * 60:0} minutes)"));
        foreach (var window in UIRoot.Instance.Children.OfType<Window>())
            log.Windows.Add(window.GetType().Name);
        if (played >= nextLookAtBadges)
        {
            nextLookAtBadges = played + BadgePause;
            log.Look(Main.redPointManager.LitByThemselves);
        }

        played += seconds;
        away += inTrial ? seconds : 0;
        if (inTrial && !wasInTrial && door != null)
            foughtTrials[door] = foughtTrials.GetValueOrDefault(door) + 1;
        wasInTrial = inTrial;
        if (inTrial)
            return;

        // A defeat, or a chief that is not beaten in time, throws the hero back.
        var (stage, resets) = (Main.curStage, Main.mainData.resetCount);
        if (stage >= reached.Stage && Main.battleObject.canAttack)
            scene = Scene();
        if (stage < reached.Stage && resets == reached.Resets)
        {
            Trace?.Invoke($"(defeat) {scene}");
            log.Defeats = Math.Abs(reached.Stage - log.Wall) <= 10 ? log.Defeats + 1 : 1;
            log.Wall = reached.Stage;

            // After this, everything that makes the hero stronger is tried again.
            (fought, tab, hasTrained, hasRunErrand) = (FightSeconds, 0, false, false);
            visits.Clear();
        }

        if (resets != reached.Resets)
            ventured.Clear();
        reached = (stage, resets);
    }

    /// <summary>Duration of the fight and the health of both sides, to see the cause of a defeat.</summary>
    private static string Scene()
    {
        var fight = Main.battleObject;
        var foes = Main.unitMgr.activeEnemies().OfType<Foe>().Select(static foe => $"{foe.foeConfig.id} {Life(foe)}");
        return $"after {fight.stageObj.currentTimeLimit:0} s, hero {Life(fight.hero)}, {string.Join(", ", foes)}";

        static string Life(HealthUnit unit) => $"{unit.healthIns.currentHealth / unit.healthIns.maxHealth:0%}";
    }

    /// <summary>The attack of its pieces, and of the practice with its weapon.</summary>
    private static double AttackOf(HeroSuitData? suit) =>
        suit == null ? 0 : suit.equipments.Values.Sum(static piece => piece.currentAttack) + PracticeWith(suit.weapon);

    private static double PracticeWith(EquipmentInstance? weapon) =>
        weapon == null ? 0 : Main.mainData.weaponDataRoot?.getData(weapon.config.weaponType)?.getExtraAttack() ?? 0;

    /// <summary>The lasting part of the hero's attack and health, without his current weapon and temporary boosts.</summary>
    private static double StrengthOf(Hero hero) => Math.Sqrt(Lasting(hero.ins.attackObj) * Lasting(hero.ins.healthObj.maxObj));

    private static double Lasting(UnitPropertyObject value) => value.baseResult * value.baseRateResult;

    private Touch? Choose()
    {
        // Buttons that only open a window are tapped a few times, unless that brings something.
        var top = (object?)UIRoot.Instance.TopWindow ?? Main;
        if (latest is var (visit, path) && top != lastTop && top is not (RewardWindow or EquipmentSwapRewardWindow) && visit.Tries.ContainsKey(path))
        {
            visit.Tries[path] += Patience / 3;
            if (lastTop is HDListWindow)
                opened[path] = opened.GetValueOrDefault(path) + 1;
        }

        if (top is TillWindow && latest is { } bought)
            log.OnSale.Add($"{lastTop!.GetType().Name} {bought.Path}");
        (latest, lastTop) = (null, top);

        if (Main.powerSavingObject is { isShown: true })
            return new Touch(new Vector2(200, 2200), new Vector2(1300, 2200));
        if (GuideDataHandler.Instance.IsGuiding)
            return GuideHand.Place is { } hand ? Touch.At(hand) : null;
        if (UIRoot.Instance.TopWindow is { } window)
            return InWindow(window);
        if (Main.uiNode.type.SelectedIndex is > 0 and var page)
            return (looked < MenuSeconds ? OnPage(page, Main.uiNode.contentNode) : null) ?? Tap(TabOf(page));
        return OnField();
    }

    /// <summary>Once in a sitting it first spends what it has plenty of. Without progress it wins trials.</summary>
    private EduTab NextErrand() =>
        Main.mainData.totalShowInternalForce >= PlentyOfInnerForce && sprees.Add(EduTab.Talent) ? EduTab.Talent
        : Main.mainData.totalHonor >= HonorForNewWares && sprees.Add(EduTab.Store) ? EduTab.Store
        : IsRestless && HasTimeForTrials && Main.mainData.energyDataRoot.trialEnergyData is { basic.currentShowCount: > 0 } ? EduTab.Trial
        : Errands[log.Errands++ % Errands.Length];

    private Touch? OnPage(int page, UIComponent view)
    {
        var visit = VisitOf(page);
        var errand = (EduTab)page switch
        {
            EduTab.Trial => AtTrials(view, visit),
            EduTab.Store when Main.mainData.totalHonor >= PlentyOfHonor => AtMerchant(view, visit),
            EduTab.Talent when Main.mainData.unlockSystemDataRoot.mindUnlockData.isUnlock => AtInnerArts(view, visit),
            _ => null,
        };
        return errand ?? TryAll(view, visit) ?? Explore(view, visit);
    }

    /// <summary>The trials that pay what the hero grows by come before the marks of all others.</summary>
    private Touch? AtTrials(UIComponent view, Visit visit)
    {
        if (!HasTimeForTrials)
            return null;
        if (Next(Sight.Named(view, "normalTabBtn"), visit, times: 1) is { } normal)
            return normal;
        if (Main.uiNode.trialNode.list1 is { Visible: true, Scroll.PosY: > 1 } list && visit is { Scrolls: 0 } && visit.Rises++ < 5)
            return Drag(list, -0.35f);
        return Next(Sight.MainButtons(view).Where(static aim => aim.IsToUsefulTrial).OrderBy(Weariness), visit, times: 1);
    }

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

    /// <summary>Spends all inner force.</summary>
    private Touch? AtInnerArts(UIComponent view, Visit visit) =>
        Next(Sight.Named(view, "tabBtn2"), visit, times: 1) ?? Next(Sight.Named(view, "upgradeBtn"), visit, times: Patience);

    private static Aim? TabOf(int page) => Sight.Reach(Main.uiNode.tabNode.GetChild($"tabBtn{page}")!, Main);

    /// <summary>The next tap while the battle is shown.</summary>
    private Touch? OnField()
    {
        var auto = Main.battleUINode.autoAttackNode;
        if (Main.battleObject is { canAttack: true, autoAttacking: false } && Sight.Reach(auto, Main) is { } off)
            return Touch.At(off.Place);
        if (!Main.battleObject.isNormalBattle)
            return null;
        if (HoldsTheWeakerWeapon && Sight.Reach(Main.battleUINode.equipmentSkillNode.clickArea, Main) is { } other)
            return Touch.At(other.Place);

        if (looked >= MenuSeconds)
            (fought, looked, hasTrained, hasRunErrand) = (0, 0, false, false);

        // Skips stages that were won before.
        if (Main.mainData is { breakthroughData.energyData.basic.currentShowCount: > 0 } hub && Main.curStage + LongWay < hub.chapterData!.maxStage
            && UIRoot.VisibleIn(Main.uiNode).OfType<BreakthroughSideBtn>().FirstOrDefault() is { } leap && Sight.Reach(leap, Main) is { } way)
            return Touch.At(way.Place);

        if (fought < FightSeconds)
            return null;

        // Spends its gold first, and thinks of a reset after a defeat.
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

        // Marked elements first, then the tabs in their order. The rest follows after the next fight.
        if (Next(Sight.Marked(Main.uiNode), VisitOf(Main), times: 1) is { } marked)
            return marked;

        if (Explore(Main.uiNode, VisitOf(Main)) is { } find)
            return find;

        while (++tab <= 6)
        {
            if (TabOf(tab) is { } next)
                return Touch.At(next.Place);
        }

        (fought, looked, tab, hasTrained, hasRunErrand) = (0, 0, 0, false, false);
        visits.Clear();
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
            return Next(Sight.MainButtons(view).OrderByDescending(static aim => AttackOf((aim.Target.Parent as TrialSuitChooseCellNode)?.suitData)), visit, times: 3) ?? exit;

        var isPatient = looked < MenuSeconds || wasInTrial || (window is TrialWindow && HasTimeForTrials);
        return (isPatient ? Next(Sight.Spares(view), visit, times: 1) ?? TryAll(view, visit) ?? Explore(view, visit) : null) ?? exit ?? Next(Sight.Anything(view), visit, times: 1) ?? Escape();
    }

    /// <summary>Tries the level above the best one once in each run. After a failure it returns to the best one.</summary>
    private Touch? LevelToTry(UIComponent view)
    {
        var levels = UIRoot.VisibleIn(view).OfType<TrialLevelChoseBtn>();
        var best = levels.Where(level => level.trialData is { isUnlocked: true } data && (data.passStatus || !ventured.Contains(data))).MaxBy(static level => level.levelIndex);
        if (best is not { Selected: false } || Sight.Reach(best, view) is not { } aim)
            return null;

        Trace?.Invoke(aim.Path);
        return Touch.At(aim.Place);
    }

    /// <summary>
    /// Marked elements, here and on other tabs, then the main buttons, then the same further down in the lists, then the other tabs. Of marked
    /// events it takes the one that it opened least.
    /// </summary>
    private Touch? TryAll(UIComponent view, Visit visit)
    {
        var marked = Sight.Marked(view)
            .OrderBy(static aim => aim.Target.Name == "forgeBtn") // levels are worth more
            .ThenBy(static aim => aim.Target is not EquipmentUI.StickerSetIconNode) // a look at new cards takes a second
            .ThenBy(static aim => HasPlentyOfIron ? (aim.Target as EquipmentUI.HeroEquipSlotNode)?.equipmentInstance?.level ?? 0 : 0)
            .ThenBy(aim => UIRoot.Instance.TopWindow is HDListWindow ? opened.GetValueOrDefault(aim.Path) : 0).ToList();
        var here = marked.Where(static aim => !aim.IsTab);
        if ((Next(Sight.Named(view, BestOfAll), visit, times: 1)
            ?? Next(here, visit, times: Patience / 3, areMarked: true)
            ?? Next(marked, visit, times: 1, areMarked: true)
            ?? Next(here, visit, times: Patience, areMarked: true)
            ?? Next(Sight.MainButtons(view).OrderBy(aim => aim.Level ?? visit.Tries.GetValueOrDefault(aim.Path) + Weariness(aim)), visit, times: 3)) is { } useful)
            return useful;
        if (Sight.LongList(view) is { } list && visit.Scrolls < 5)
        {
            visit.Scrolls++;
            return Drag(list, 0.35f);
        }

        visit.Scrolls = 0;
        return Next(marked, visit, times: Patience, areMarked: true);
    }

    /// <summary>Scrolls a list down, or up if the distance is negative.</summary>
    /// <param name="way">Half of the distance, as a fraction of the list's height.</param>
    private static Touch Drag(UIComponent list, float way)
    {
        var middle = list.ToScreen(list.Size / 2);
        var reach = new Vector2(0, list.Height * way);
        return new Touch(middle + reach, middle - reach);
    }

    private Touch? Explore(UIComponent view, Visit visit)
    {
        if (wasInTrial || visit.Finds >= Curiosity)
            return null;

        var place = ((object?)UIRoot.Instance.TopWindow ?? Main).GetType().Name;
        if (Sight.Anything(view).FirstOrDefault(aim => !aim.IsEntry && log.Touched.Add($"{place} {aim.Path}")) is not { } find)
            return null;

        visit.Finds++;
        Trace?.Invoke($"{find.Path} (what is this?)");
        return Touch.At(find.Place);
    }

    /// <summary>
    /// Balances the trials: all in turn, three times as often those that pay what the hero grows by, and the one for gold twice as often as these.
    /// </summary>
    private int Weariness(Aim aim)
    {
        var fought = aim.Trial == null ? 0 : foughtTrials.GetValueOrDefault(aim.Trial);
        return aim.Trial == TrialKey.Gold ? fought / 2 : aim.Trial == null || aim.IsToUsefulTrial ? fought : 3 * fought + 1;
    }

    private static bool IsRash(Aim aim) =>
        (aim.Target.Name == AllIronForOne && !HasPlentyOfIron)
        || (aim.Path.Contains(BestOfAll, StringComparison.Ordinal) && IsBetterUsedTo(Main.mainData.heroData.suitData));

    /// <summary>Whether the best weapon would make the hero weaker, because he has practised much more with his own kind.</summary>
    private static bool IsBetterUsedTo(HeroSuitData? suit) => suit is { weapon: { } own }
        && Main.mainData.getAutoEquipInstance(suit).GetValueOrDefault(EquipmentSlot.Weapon) is { } best
        && best.currentAttack + PracticeWith(best) < own.currentAttack + PracticeWith(own);

    private static Touch? Tap(Aim? aim) => aim == null ? null : Touch.At(aim.Place);

    /// <summary>The back key, and a tap beside the window for those that wait for one.</summary>
    private static Touch? Escape()
    {
        Input.Add(new InputEvent(InputKind.KeyDown) { Key = Key.Escape });
        Input.Add(new InputEvent(InputKind.KeyUp) { Key = Key.Escape });
        return Touch.At(new Vector2(Screen.Width / 2, Screen.Height - 60));
    }

    /// <summary>The first target that was not tried often enough during this visit.</summary>
    /// <param name="areMarked">Marked elements are tried although they have led to the till before: they may be free today.</param>
    private Touch? Next(IEnumerable<Aim> aims, Visit visit, int times, bool areMarked = false)
    {
        var place = ((object?)UIRoot.Instance.TopWindow ?? Main).GetType().Name;
        foreach (var aim in aims)
        {
            var tried = visit.Tries.GetValueOrDefault(aim.Path);
            if (tried >= (aim.Level != null ? Patience : times) || IsRash(aim) || (aim.IsEntry && !MayEnter(aim))
                || (!areMarked && log.OnSale.Contains($"{place} {aim.Path}")))
                continue;

            if (aim.Trial is { } trial)
                door = trial;
            if (aim.IsEventEntry)
                nextEvent = played + EventPause;
            if (aim.IsEntry && UIRoot.Instance.TopWindow is TrialWindow { curTrialData: { } level })
                ventured.Add(level);

            visit.Tries[aim.Path] = tried + (aim.IsTab ? Patience / 2 : aim.Target is Button ? 1 : Patience / 3);
            latest = (visit, aim.Path);
            Trace?.Invoke(aim.Path);
            return Touch.At(aim.Place) with { IsLong = aim.Level != null };
        }

        return null;
    }

    private Visit VisitOf(object place)
    {
        if (visits.TryGetValue(place, out var known))
            return known;

        // A closed window never comes back, and would keep its elements and pictures in memory.
        foreach (var closed in visits.Keys.OfType<Window>().Where(static window => window.IsDisposed))
            visits.Remove(closed);
        return visits[place] = new Visit();
    }

    private sealed class Visit
    {
        public Dictionary<string, int> Tries { get; } = [];

        public int Scrolls { get; set; }

        public int Rises { get; set; }

        public int Finds { get; set; }
    }

    /// <summary>A touch that begins and ends at the same place or at another one.</summary>
    private readonly record struct Touch(Vector2 From, Vector2 To)
    {
        /// <summary>Whether the finger rests for most of a second.</summary>
        public bool IsLong { get; init; }

        public static Touch At(Vector2 place) => new(place, place);
    }
}
