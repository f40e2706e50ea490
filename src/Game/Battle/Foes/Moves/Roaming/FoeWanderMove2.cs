namespace Game.Battle;

/// <summary>The foe wanders about, and attacks only when hits make it do so.</summary>
public class FoeWanderMove2 : FoeBaseWanderMove
{
    public FoeWanderMove2Config moveConfig => (FoeWanderMove2Config)config;

    protected override (float EscapeTime, float HoldTime, FoeMoveHurtConfig? Hurt) Habits =>
        (moveConfig.escapeTime, moveConfig.holdTime, moveConfig.hurt);
}
