namespace Game.Battle;

/// <summary>
/// A weapon skill whose casts place objects in the field. They stay when the activation has ended, but go when the skill is
/// removed.
/// </summary>
public abstract class EquipmentSkillByObjects : EquipmentSkillByCasts
{
    private static readonly BulletConfig NoBullet = new();

    private readonly List<EquipmentSkillObject> skillObjs = [];

    public override void stop(bool dispose)
    {
        skillObjs.ForEach(static placed => placed.stop());
        skillObjs.Clear();
        base.stop(dispose);
    }

    protected void Place(EquipmentSkillObject placed, Vector2 from)
    {
        (placed.unit, placed.skill, placed.instanceData) = (hero, this, createBulletInstance(NoBullet, from));
        skillObjs.Add(placed);
        placed.start();
    }

    protected override void UpdateCasts(float dt)
    {
        foreach (var placed in skillObjs)
        {
            placed.update(dt);
            if (placed.deleteLater)
                placed.stop();
        }

        skillObjs.RemoveAll(static placed => placed.deleteLater);
    }
}
