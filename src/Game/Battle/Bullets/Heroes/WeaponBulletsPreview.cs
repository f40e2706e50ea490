/*
 * Builds a preview with one step for each matching bullet row, in order of id, and lets the hero
 * fire that row when the step runs.
 */
namespace Game.Battle;

/// <summary>The bullets of every weapon and school, one data row in each step.</summary>
public sealed class WeaponBulletsPreview : BattlePreview
{
    public WeaponBulletsPreview()
        : base(MakeChapter((0, 1)))
    {
        foreach (var row in BulletDataHandler.Instance.configRoot.Config.Values.Where(IsOfWeapon).OrderBy(static row => row.id))
            Step($"{row.id} {row.className}", () => Fire(row));
    }

    private static bool IsOfWeapon(BulletConfig row) => row.id is > 400_000 and < 500_000 or > 1_000_000 and < 5_000_000;

    private void Fire(BulletConfig row)
    {
        var hero = Fight.hero;
        var way = new LocusData(row.locus, hero) { speed = row.speed, moveRange = 12, deleteType = BulletDeleteType.moveRange };
        way.Wind();
        // A row with speed leaves from the hero's body; one without speed would stay put, so it is
        // placed 2 to the right of his feet.
        hero.createBullet(new BulletInstanceData(row, hero, row.speed > 0 ? hero.bodyCenter : hero.footCenter + new Vector2(2, 0))
        {
            probability = 1,
            locus = way,
        });
    }
}
