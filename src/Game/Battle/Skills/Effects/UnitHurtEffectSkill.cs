namespace Game.Battle;

/// <summary>A visual effect at the place where a unit is hit.</summary>
public class UnitHurtEffectSkill : UnitEffectSkill
{
    public override void onPositionChanged() => effectNode!.xy = unit.getHurtXY(parentNode);
}
