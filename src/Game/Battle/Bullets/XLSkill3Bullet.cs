/*
 * Behaves as JQYBBullet does, but names its own impactSa.
 */
namespace Game.Battle.Bullets;

public class XLSkill3Bullet : JQYBBullet
{
    public override string impactSa => "eft_impact_17";
}
