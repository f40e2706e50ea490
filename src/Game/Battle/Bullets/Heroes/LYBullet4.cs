/*
 * Differs from its base only in the figure that playImpactAni shows.
 */
namespace Game.Battle;

public class LYBullet4 : JQYBBullet
{
    public override string impactSa => "eft_impact_18";
}
