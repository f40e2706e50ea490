namespace Game.Battle;

/// <summary>An effect where a fighter is hit.</summary>
public class UnitHurtEffectSkill : UnitEffectSkill
{
    public override void onPositionChanged() => effectNode!.xy = unit.getHurtXY(parentNode);
}
