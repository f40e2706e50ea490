using Game.Battle.Stages;

namespace Game.Battle.Foes;

/// <summary>What a foe is worth in this battle.</summary>
// TODO: foes
public partial class FoeIns : HealthUnitIns
{
    public FoeConfig foeConfig { get; set; } = null!;

    public float scale { get; set; } = 1;

    public event Action<FoeIns>? rageStartEvent;

    public event Action? rageStopEvent;

    /// <summary>Gets the seconds that went by, and when it will rage.</summary>
    public event Action<FoeIns, float, float>? rageUpdateEvent;

    /// <summary>Its way of fighting, from 1.</summary>
    public int stage { get; set; } = 1;

    public int nextStage { get; set; }

    /// <summary>Goes before the state that would follow.</summary>
    public string? nextStateType { get; set; }

    public string deathStateType => "FoeDeath";

    /// <summary>Its place within its batch.</summary>
    public int foeIndex { get; set; }

    public ChapterShapeObject? shapeObj { get; set; }

    public ChapterTeamObject? teamObj { get; set; }

    public bool mainTimeline { get; set; }

    /// <summary>It is company for others.</summary>
    public bool isSummon { get; set; }

    /// <summary>It acts as others tell it, and goes with them.</summary>
    public bool isGroupCtrl { get; set; }

    /// <summary>For tests.</summary>
    internal void Rage(float seconds, float at)
    {
        rageUpdateEvent?.Invoke(this, seconds, at);
        if (seconds >= at)
            rageStartEvent?.Invoke(this);
        else
            rageStopEvent?.Invoke();
    }
}
