/*
 * Reuses JQYBBullet whole, changing only the figure that playImpactAni shows.
 */
namespace Game.Battle;

public class XLSkill3Bullet : JQYBBullet
{
    public override string impactSa => "eft_impact_17";
}
