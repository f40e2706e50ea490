namespace Game.Battle;

/// <summary>An object that starts, runs and stops with a unit.</summary>
public class UnitObject
{
    /// <summary>Set before <see cref="start"/>.</summary>
    public Unit unit { get; set; } = null!;

    public virtual void start() { }

    public virtual void update(float dt) { }

    public virtual void stop() { }
}
