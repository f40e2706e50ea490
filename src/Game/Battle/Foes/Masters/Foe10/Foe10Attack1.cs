/*
 * Lobs one handful of seeds round the target at each attack trigger, then rolls once for the
 * handful in extra, which goes through the same createBullets with the same warning time.
 */
namespace Game.Battle;

/// <summary>The old sower scatters a handful of seeds round the hero, and now and then a second one.</summary>
public sealed class Foe10Attack1 : FoeAttack
{
    public new Foe10Attack1Config config => (Foe10Attack1Config)base.config;

    public override bool FoeAttackAtkObject_TriggerAttackEvent()
    {
        var index = enemyData.atkSkillObj.atkIndex;
        var warningTime = index == IC.NotFound ? 0 : config.warningTimes.Cycled(index);
        createBullets(config, warningTime);
        if (config.extra is { } extra && FloatConvert.toCCRandom01(1) < extra.probability)
            createBullets(extra, warningTime);
        return true;
    }

    /// <summary>
    /// The handful's own extra isn't looked at here, so an extra inside an extra is never thrown.
    /// </summary>
    private void createBullets(Foe10Attack1Config handful, float warningTime)
    {
        var offset = handful.offset.getRandomOne();
        for (var i = 0; i < handful.bulletCount; i++)
        {
            var seeds = handful.bulletConfigs;
            var con = (handful.select == FoeSelectAttackType.random ? seeds.getRandomOne() : seeds.Cycled(i)) ?? handful.bullet!;
            // Side mirrors place and offset together: with Side -1, pos (2, 0) and offset (1, 0)
            // land 3 to the left of the target's feet.
            Shots.Lob(con, Shots.TargetFoot + (handful.pos.Cycled(i) + offset) * new Vector2(Shots.Side, 1), data =>
            {
                data.attackRate = con.attackRate * handful.attackRate;
                data.locus!.speed = handful.speed;
                data.warningTime = warningTime;
            });
        }
    }
}
