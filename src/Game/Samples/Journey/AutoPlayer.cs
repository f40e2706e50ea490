using System.Collections;
using EducationUI;
using Engine.Window;

namespace Game.Samples;

/// <summary>
/// For developers: a patient player who taps as a finger would. He follows the tutorial's hand, then every badge, presses the main
/// buttons of what opens, begins anew where he is stopped, and takes nothing at the till.
/// </summary>
public sealed class AutoPlayer : Component
{
    /// <summary>Seconds between two looks at the screen.</summary>
    private const float Pace = 0.3f;

    /// <summary>So often he taps what stays marked, in one visit.</summary>
    private const int Patience = 60;

    private const int TrialsPerSitting = 3;

    /// <summary>He looks only, lest he leaves his account or the battle.</summary>
    private static readonly HashSet<string> OnlyLooks =
        ["SettingWindow", "AccountSwitchWindow", "DeleteAccountWindow", "QuitTrialWindow", "RateWindow", "LoginWindow"];

    private readonly Dictionary<object, Visit> visits = [];
    private JourneyLog log = null!;
    private double lastRound = -RoundSeconds;
    private int round, wall, defeats, trials;
    private BattleObject? battle;
    private (Visit Visit, string Path)? latest;
    private object? lastTop;
    private bool wasInTrial;

    /// <summary>Seconds of play between two rounds through all tabs and side buttons.</summary>
    private const double RoundSeconds = 120;

    /// <summary>Hears of each tap that he chose himself.</summary>
    public static Action<string>? Trace { get; set; }

    private static EducationNode Main => EducationNode.Instance!;

    /// <summary>He plays from now on, in all scenes of this run.</summary>
    public static AutoPlayer Begin(JourneyLog? log = null)
    {
        var player = new SceneObject(nameof(AutoPlayer)) { Persistent = true }.Add<AutoPlayer>();
        player.log = log ?? new JourneyLog();
        return player;
    }

    /// <summary>The player leaves the game.</summary>
    public void Leave() => log.EndSitting(Main.redPointManager.LitByThemselves);

    protected override void OnStarted() => StartRoutine(Play());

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
            for (var part = 1; part <= 4; part++)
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
        log.Note(Pace, Main.mainData.chapterData!.maxStage + 1);
        foreach (var window in UIRoot.Instance.Children.OfType<Window>())
            log.Windows.Add(window.GetType().Name);
        var inTrial = !Main.battleObject.isNormalBattle;
        trials += inTrial && !wasInTrial ? 1 : 0;
        wasInTrial = inTrial;
        if (battle == Main.battleObject)
            return;

        battle = Main.battleObject;
        battle.changeBattleStatusEvent += status =>
        {
            if (status != BattleStatus.FailAnime || !battle.isNormalBattle)
                return;

            var stage = Main.curStage;
            defeats = Math.Abs(stage - wall) <= 10 ? defeats + 1 : 1;
            wall = stage;
        };
    }

    private Touch? Choose()
    {
        // What only leads to a window is soon tried often enough.
        var top = (object?)UIRoot.Instance.TopWindow ?? Main;
        if (latest is var (visit, path) && top != lastTop && visit.Tries.ContainsKey(path))
            visit.Tries[path] += Patience / 3;
        (latest, lastTop) = (null, top);

        if (Main.powerSavingObject is { isShown: true })
            return new Touch(new Vector2(200, 2200), new Vector2(1300, 2200));
        if (GuideDataHandler.Instance.IsGuiding)
            return GuideHand.Place is { } hand ? Touch.At(hand) : null;
        if (UIRoot.Instance.TopWindow is { } window)
            return InWindow(window);
        if (Main.uiNode.type.SelectedIndex > 0)
            return OnPage(Main.uiNode.type.SelectedIndex);
        return OnField();
    }

    /// <summary>He sees the battle.</summary>
    private Touch? OnField()
    {
        var auto = Main.battleUINode.autoAttackNode;
        if (Main.battleObject is { canAttack: true, autoAttacking: false } && Sight.Reach(auto, Main) is { } off)
            return Touch.At(off.Place);
        if (!Main.battleObject.isNormalBattle)
            return null;

        var visit = VisitOf(Main);
        if (log.Hours * 3600 - lastRound < RoundSeconds && round == 0)
            return null;

        // A round: whatever is marked, then the tabs in their order, then back to the fight.
        if (Next(Sight.Marked(Main.uiNode), visit, times: 1) is { } marked)
            return marked;

        while (++round <= 6)
        {
            if (Sight.Reach(Main.uiNode.tabNode.GetChild($"tabBtn{round}")!, Main) is { } tab)
                return Touch.At(tab.Place);
        }

        lastRound = log.Hours * 3600;
        round = 0;
        visits.Clear();
        return null;
    }

    private Touch? OnPage(int tab)
    {
        var visit = VisitOf(tab);
        return TryAll(Main.uiNode.contentNode, visit) ?? Tap(Sight.Reach(Main.uiNode.tabNode.GetChild($"tabBtn{tab}")!, Main));
    }

    private Touch? InWindow(Window window)
    {
        if (!window.Touchable || window.Content is not { } view || window is TeaBreakWindow) // tea closes by itself
            return null;

        var visit = VisitOf(window);
        var close = UIRoot.VisibleIn(view).FirstOrDefault(static thing => thing.Name is "closeButton" or "closeBtn" or "cancelBtn");
        var exit = close == null ? null : Tap(Sight.Reach(close, view));
        if (window is TillWindow || OnlyLooks.Contains(window.GetType().Name) || (window is ResetWindow && defeats < 3))
            return exit ?? Escape();
        if (window is ResetWindow)
            defeats = 0;

        if (window is ReviveWindow)
            return Next(Sight.Named(view, "adsBtn"), visit, times: 1) ?? exit ?? Escape(); // gems are for something lasting

        return (visit.Seconds < 90 ? TryAll(view, visit) : null) ?? exit ?? Next(Sight.Anything(view), visit, times: 1) ?? Escape();
    }

    /// <summary>What is marked, then each main button, then the same further down in the lists, then the other tabs.</summary>
    private Touch? TryAll(UIComponent view, Visit visit)
    {
        var marked = Sight.Marked(view).ToList();
        if ((Next(marked.Where(static aim => !aim.IsTab), visit, times: Patience)
            ?? Next(Sight.MainButtons(view), visit, times: 3)) is { } useful)
            return useful;
        if (Sight.LongList(view) is { } list && visit.Scrolls < 5)
        {
            visit.Scrolls++;
            var middle = list.ToScreen(list.Size / 2);
            var reach = new Vector2(0, list.Height * 0.35f);
            return new Touch(middle + reach, middle - reach);
        }

        visit.Scrolls = 0;
        return Next(marked, visit, times: Patience);
    }

    private static Touch? Tap(Aim? aim) => aim == null ? null : Touch.At(aim.Place);

    /// <summary>The back key, and a tap beside everything for windows that wait for one.</summary>
    private static Touch? Escape()
    {
        Input.Add(new InputEvent(InputKind.KeyDown) { Key = Key.Escape });
        Input.Add(new InputEvent(InputKind.KeyUp) { Key = Key.Escape });
        return Touch.At(new Vector2(Screen.Width / 2, Screen.Height - 60));
    }

    /// <summary>The first that he has not tried often enough during this visit.</summary>
    private Touch? Next(IEnumerable<Aim> aims, Visit visit, int times)
    {
        foreach (var aim in aims)
        {
            var tried = visit.Tries.GetValueOrDefault(aim.Path);
            if (tried >= times || (trials >= TrialsPerSitting && aim.Target.Name == "enterBtn"))
                continue;

            visit.Tries[aim.Path] = tried + (aim.IsTab ? Patience / 2 : aim.Target is Button ? 1 : Patience / 3);
            latest = (visit, aim.Path);
            Trace?.Invoke(aim.Path);
            return Touch.At(aim.Place);
        }

        return null;
    }

    private Visit VisitOf(object place)
    {
        if (!visits.TryGetValue(place, out var visit))
            visits[place] = visit = new Visit();
        visit.Seconds += Pace;
        return visit;
    }

    private sealed class Visit
    {
        public Dictionary<string, int> Tries { get; } = [];

        public double Seconds { get; set; }

        public int Scrolls { get; set; }
    }

    /// <summary>A finger goes down, and up again at the same place or at another.</summary>
    private readonly record struct Touch(Vector2 From, Vector2 To)
    {
        public static Touch At(Vector2 place) => new(place, place);
    }
}
