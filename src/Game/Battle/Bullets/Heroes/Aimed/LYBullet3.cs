namespace Game.Battle;

/// <summary>An invisible bullet that hits every foe in reach and ends at once.</summary>
public sealed class LYBullet3 : HeroSkillBullet
{
    protected override void popExtraParts()
    {
        base.popExtraParts();
        _damageObject.damageType = DamageType.MultipleOnce;
        HitFoesInEllipse();
        deleteDirty();
    }
}
