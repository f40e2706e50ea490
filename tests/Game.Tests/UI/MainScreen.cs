/*
 * Builds the whole main screen for a test and takes it down afterwards. The constructor resets the
 * loop and clock, loads packages and scene, creates Main with empty tables and starts its battle.
 * While a test runs, logged errors gather in errors and window notifications in news; Touch, Tap
 * and Play feed it input and time. Derived classes that override Dispose must call this one,
 * because the log and the notification centre are shared.
 */
using EducationUI;
using Engine.Window;

namespace Game.Tests.UI;

/// <summary>A player on the main screen, without a window. Frames take a sixtieth of a second.</summary>
public abstract class MainScreen : IDisposable
{
    private readonly List<string> errors = [];
    private readonly List<string> news = [];

    protected MainScreen()
    {
        GameLoop.Reset();
        Time.LetFramesDriveTheClock(DateTimeOffset.UnixEpoch);
        // Listens before anything is loaded, so errors during the set-up are collected too.
        Log.Written += Listen;
        PackageBinders.BindAll();
        foreach (var package in (string[])["CommonUI", "ButtonUI", "EducationUI", "EquipmentSkillUI", "BattlePassUI", "VipUI"])
            CacheManager.AddPackage(package);
        SceneLoader.Register((int)SceneName.Education, "Education", () => new SceneObject("Recycler").Add<Recycler>());
        SceneLoader.Load("Education");
        GameLoop.Frame(0);

        Main = EducationNode.CreateInstance()!;
        EmptyTables.Enter(Main);
        UIRoot.Instance.AddChild(Main);
        Main.awakeBattleScene();
        Main.startUnit();
        Main.startAutoAttack();
        Main.battleObject = new BattleObject { mainNode = Main };
        Main.battleObject.start();
        // Registered last, so notifications posted during the set-up are not in News. A message
        // without UserInfo would leave a trailing space, which TrimEnd removes.
        foreach (var name in (string[])["PopupWindowOnShowNotification", "PopupWindowWillHideNotification", "PopupWindowOnHideNotification",
            "BackHomeGuideCheckNotification"])
            NotificationCenter.Default.Register(name, this, message => news.Add($"{name} {message.UserInfo}".TrimEnd()));
    }

    protected static PopupManager Popups => PopupManager.Instance;

    protected static Graph Dimming => UIRoot.Instance.ModalLayer;

    protected EducationNode Main { get; }

    protected IReadOnlyList<string> Errors => errors;

    public virtual void Dispose()
    {
        NotificationCenter.Default.RemoveRegister(this);
        // A static switch, put back so that it does not carry over into the next test.
        WindowWithoutLayout.StaysOpen = false;
        Log.Written -= Listen;
        GameLoop.Reset();
        GC.SuppressFinalize(this);
    }

    /// <summary>What was posted since the last question.</summary>
    protected string[] News()
    {
        var posted = news.ToArray();
        news.Clear();
        return posted;
    }

    protected static void Play(double seconds)
    {
        // Rounding guards against inexact fractions: 2 / 60f * 60 comes to slightly more than 2
        // and would otherwise run a third frame.
        for (var frames = Math.Round(seconds * 60); frames > 0; frames--)
            GameLoop.Frame(Time.FixedStep);
    }

    protected static void Tap(UIObject target)
    {
        // Touches are given in root coordinates, so the target's centre is converted first.
        var place = target.ToRoot(target.Size / 2);
        Touch(InputKind.TouchBegan, place);
        Touch(InputKind.TouchEnded, place);
        Play(2 / 60f);
    }

    protected static void Touch(InputKind kind, Vector2 place, int finger = 0) =>
        Input.Add(new InputEvent(kind) { Position = place, Touch = finger });

    private void Listen(LogLevel level, string text)
    {
        if (level == LogLevel.Error)
            errors.Add(text);
    }
}
