namespace Game.Battle;

/// <summary>A bullet that is thrown in an arc.</summary>
public class ParabolaBullet : Bullet
{
    protected override void popExtraParts()
    {
        base.popExtraParts();
        startLocus(nameof(Parabola2Locus));
    }
}
