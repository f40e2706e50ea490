using Engine;
using Engine.UI;
using Game.Core;
using Game.State;

namespace EducationUI;

/// <summary>The main screen, which also hosts the battle. Each feature adds a file of its own.</summary>
// TODO: main screen
public partial class EducationNode : UIComponent
{
    private static EducationNode? instance;
    private static int run;

    /// <summary>The player leaves the main screen. Whoever belongs to it lets go.</summary>
    public event Action? onDestroyAction;

    /// <summary>None while the player is elsewhere.</summary>
    public static EducationNode? Instance => run == GameLoop.Run ? instance : null;

    public bool destroying { get; private set; }

    public EducationData mainData { get; set; } = null!;

    /// <summary>News for those who are part of this visit of the main screen.</summary>
    public NotificationCenter noticeCenter { get; } = new();

    /// <summary>The end of this visit.</summary>
    public void stop()
    {
        if (destroying)
            return;

        destroying = true;
        onDestroyAction?.Invoke();
        stopAutoAttack();
        if (instance == this)
            instance = null;
    }

    public override void Dispose()
    {
        stop();
        base.Dispose();
    }

    protected override void OnCreated() => (instance, run) = (this, GameLoop.Run);
}
