namespace Game.Battle;

/// <summary>Settings of attacks that begin with a dash of <c>moveTime</c> seconds.</summary>
public partial class Foe26Attack4Config : FoeAttackConfig
{
    /// <summary>Where dashes end, counted from the target's feet. A positive x points to the foe.</summary>
    [Read] public List<Vector2> pos { get; private set; } = [];

    /// <summary>Seconds from the start of a dash of 7 units to the wind-up.</summary>
    [Read] public float stayTime { get; private set; }

    protected override void StateLimits(AttackLimits limits)
    {
        limits.NotEmpty(pos);
        limits.AboveZero(moveTime);
    }
}
