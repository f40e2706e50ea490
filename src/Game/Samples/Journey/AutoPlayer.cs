using System.Collections;
using EducationUI;
using Engine.Window;

namespace Game.Samples;

/// <summary>
/// An automatic player for measuring the game's balance, by real taps. It follows the tutorial's hand, and then takes turns: two minutes on the road,
/// up to a minute in the menus, where it trains, runs an errand, follows the badges and looks into each tab. A defeat sends it there at once. When it
/// is stuck it begins anew, and it buys nothing at the till. <see cref="Sight"/> finds what it may tap, <see cref="TrialHabits"/> and
/// <see cref="GearHabits"/> are its tastes, and <see cref="JourneyLog"/> keeps what came of it all.
/// </summary>
public sealed partial class AutoPlayer : Component
{
    /// <summary>Seconds between two looks at the screen.</summary>
    private const float Pace = 0.3f;

    /// <summary>Seconds of fighting between two looks into tabs and side buttons, and seconds for such a look.</summary>
    private const double FightSeconds = 120, MenuSeconds = 60;

    private readonly Dictionary<object, Visit> visits = [];

    /// <summary>How often it opened each event in the list of them.</summary>
    private readonly Dictionary<string, int> opened = [];

    private JourneyLog log = null!;
    private TrialHabits trials = null!;
    private JourneyWatch watch = null!;
    private int tab;
    private double lastLook, fought = FightSeconds, looked;
    private (Visit Visit, string Path)? latest;
    private object? lastTop;
    private bool hasTrained, hasRunErrand;

    /// <summary>Taps of this sitting.</summary>
    private int taps;

    /// <summary>Gets a line for each tap that it chose itself.</summary>
    public static Action<string>? Trace { get; set; }

    private static EducationNode Main => EducationNode.Instance!;

    /// <summary>Starts the player, for all scenes of this run.</summary>
    public static AutoPlayer Begin(JourneyLog? log = null)
    {
        var player = new SceneObject(nameof(AutoPlayer)) { Persistent = true }.Add<AutoPlayer>();
        player.log = log ?? new JourneyLog();
        player.trials = new TrialHabits(player.log);
        player.watch = new JourneyWatch(player.log);
        return player;
    }

    /// <summary>Ends a sitting.</summary>
    public void Leave()
    {
        TraceBadges();
        log.EndSitting(Main.redPointManager.LitByThemselves);
    }

    /// <summary>Names the badges that are lit, with an exclamation mark if they call from the main screen.</summary>
    private void TraceBadges()
    {
        var lit = Main.redPointManager.LitByThemselves.Order()
            .Select(static key => Main.redPointManager.getRedPointObj(key).isFree ? $"{key}!" : key).ToList();
        Trace?.Invoke($"({lit.Count} badges after {taps} taps: {string.Join(' ', lit)})");
    }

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

            if (taps++ == 0)
                TraceBadges();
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
        if (UIRoot.Instance.TopWindow != null || Main.uiNode.type.SelectedIndex > 0)
            looked += seconds;
        else
            fought += seconds;
        trials.Pass(seconds, isInside: !Main.battleObject.isNormalBattle, Main.mainData.resetCount);
        if (!watch.SeesDefeat(seconds))
            return;

        fought = FightSeconds;
        BeginRound(); // everything that makes the hero stronger is tried again
    }

    /// <summary>Leaves the menus for the next two minutes. Then training and an errand come first again, before it goes on where it was.</summary>
    private void Fight() => (fought, looked, hasTrained, hasRunErrand) = (0, 0, false, false);

    /// <summary>Begins with the first tab again, and forgets what it has tried.</summary>
    private void BeginRound()
    {
        (tab, hasTrained, hasRunErrand) = (0, false, false);
        visits.Clear();
    }

    private Touch? Choose()
    {
        // Buttons that only open a window are tapped a few times, unless that brings something.
        var top = (object?)UIRoot.Instance.TopWindow ?? Main;
        if (latest is var (visit, path) && top != lastTop && top is not (RewardWindow or EquipmentSwapRewardWindow) && visit.Tries.ContainsKey(path))
        {
            visit.Tries[path] += WindowTap;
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

    private static Touch? Tap(Aim? aim) => aim == null ? null : Touch.At(aim.Place);

    /// <summary>The back key, and a tap beside the window for those that wait for one.</summary>
    private static Touch? Escape()
    {
        Input.Add(new InputEvent(InputKind.KeyDown) { Key = Key.Escape });
        Input.Add(new InputEvent(InputKind.KeyUp) { Key = Key.Escape });
        return Touch.At(new Vector2(Screen.Width / 2, Screen.Height - 60));
    }

    /// <summary>A touch that begins and ends at the same place or at another one.</summary>
    private readonly record struct Touch(Vector2 From, Vector2 To)
    {
        /// <summary>Whether the finger rests for most of a second.</summary>
        public bool IsLong { get; init; }

        public static Touch At(Vector2 place) => new(place, place);
    }
}
