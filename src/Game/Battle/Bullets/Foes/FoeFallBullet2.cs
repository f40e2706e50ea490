namespace Game.Battle;

/// <summary>Falls on marked ground. The shot sets how long the mark follows the target.</summary>
public class FoeFallBullet2 : FoeFallBullet
{
    protected override float AimTime => instanceData.aimTime > 0 ? instanceData.aimTime : bulletConfig.aimTime;
}
