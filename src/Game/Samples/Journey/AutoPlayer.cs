using System.Collections;
using EducationUI;
using Engine.Window;

namespace Game.Samples;

/// <summary>
/// An automatic player for measuring the game's balance. It uses real taps: it follows the tutorial's hand, then every badge, presses the main
/// buttons of whatever opens, resets when it is stuck, and buys nothing at the till.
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
    private int tab;
    private double nextLookAtBadges, lastLook, fought = FightSeconds, looked;
    private (int Stage, int Resets) reached;
    private (Visit Visit, string Path)? latest;
    private object? lastTop;
    private string scene = "";
    private bool hasTrained, hasRunErrand, hasFallen;

    /// <summary>Taps of this sitting.</summary>
    private int taps;

    /// <summary>The part of his health that he lacked at the worst moment of the stage.</summary>
    private double wounds;

    /// <summary>Gets a line for each tap that it chose itself.</summary>
    public static Action<string>? Trace { get; set; }

    private static EducationNode Main => EducationNode.Instance!;

    /// <summary>Starts the player, for all scenes of this run.</summary>
    public static AutoPlayer Begin(JourneyLog? log = null)
    {
        var player = new SceneObject(nameof(AutoPlayer)) { Persistent = true }.Add<AutoPlayer>();
        player.log = log ?? new JourneyLog();
        player.trials = new TrialHabits(player.log);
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
