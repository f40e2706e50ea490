namespace Game.Battle;

/// <summary>Never seen: hits every foe in reach and is gone.</summary>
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
