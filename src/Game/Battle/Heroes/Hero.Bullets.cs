using Game.Battle.Bullets;
using Game.Battle.EquipmentSkills;
using Game.Battle.Skills;

namespace Game.Battle.Heroes;

/// <summary>What he shoots.</summary>
// TODO: growth skills - shots of his own techniques
public partial class Hero
{
    /// <summary>The sword energy over somebody's head burst. Gets the skill that called it, if any, and the shot.</summary>
    public Action<EquipmentSkill?, BulletInstanceData>? triggerJQYBAction { get; set; }

    /// <summary>A bonus of this run.</summary>
    public BuffIns addBuff(BuffData data) => ins.addBuff(data);

    public override Bullet? createBullet(BulletInstanceData data) => unitMgr.createHeroBullet(data) as Bullet;
}
