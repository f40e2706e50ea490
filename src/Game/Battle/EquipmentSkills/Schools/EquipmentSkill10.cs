namespace Game.Battle;

/// <summary>First skill of sticks: sticks rise from the ground where the hero stands.</summary>
public class EquipmentSkill10 : EquipmentSkillByMore
{
    public override void triggerEffectStart()
    {
        base.triggerEffectStart();
        _currentInterval = 0;
    }

    public override void triggerEffect() => hero.createBullet(ShotAt(hero.footCenter));
}
