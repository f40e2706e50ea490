namespace Game.Battle;

/// <summary>Third skill of sticks: great sticks come down on the middle of the road, level with the hero.</summary>
public class EquipmentSkill12 : EquipmentSkillByMore
{
    /// <summary>Where its bullets come down.</summary>
    protected Vector2 MiddleOfRoad => battleObject.edge.getMovePosition(hero.footCenter with { Y = battleObject.edge.moveRect.Center.Y });

    public override void triggerEffectStart()
    {
        RewindSeries();
        triggerEffectDisplay();
    }

    public override void triggerEffect() => createBullet();

    public virtual void createBullet() => addBulletByCheckRemove(hero.createBullet(ShotAt(MiddleOfRoad)));
}
