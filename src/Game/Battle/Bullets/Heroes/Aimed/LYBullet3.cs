namespace Game.Battle;

/// <summary>An invisible bullet that hits every foe in reach and ends at once.</summary>
public sealed class LYBullet3 : HeroSkillBullet
{
    protected override DamageType DamageType => DamageType.MultipleOnce;

    protected override void popExtraParts()
    {
        base.popExtraParts();
        HitFoesInEllipse();
        deleteDirty();
    }
}
