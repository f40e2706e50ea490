namespace Game.Battle;

/// <summary>Wanders about, and harms nobody who leaves it alone.</summary>
public class FoeWanderMove2 : FoeBaseWanderMove
{
    public FoeWanderMove2Config moveConfig => (FoeWanderMove2Config)config;

    protected override (float EscapeTime, float HoldTime, FoeMoveHurtConfig? Hurt) Habits =>
        (moveConfig.escapeTime, moveConfig.holdTime, moveConfig.hurt);
}
