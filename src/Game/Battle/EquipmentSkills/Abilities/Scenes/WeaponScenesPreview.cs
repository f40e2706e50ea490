/*
 * Queues a script of steps and expectations in its constructor; the lambdas act on the battle only
 * when they run. The script enters a stage, waits for the wave, tries a charging weapon and then
 * hands each further weapon to Show.
 */
namespace Game.Battle;

/// <summary>
/// The abilities with a scene or a form, against foes who survive long enough. After each weapon the hero fights with a plain
/// one.
/// </summary>
public sealed class WeaponScenesPreview : PlayerPreview
{
    private const int PlainWeapon = 1200;

    public WeaponScenesPreview() : base(SamplePlayer.Mid)
    {
        Step("meet foes who last", static () =>
        {
            Wear(3500);
            DevSteps.GoToStage(255);
        });
        Expect("the wave stands", static () => Fight.battleStatus == BattleStatus.WaveStay);
        Step("the ritual", static () => { });
        Step("stand still and charge", static () =>
        {
            Wear(4401);
            Fight.autoAttacking = false;
        });
        Expect("two layers are charged", static () => Fight.hero.chargeObject!.chargeLayer >= 2);
        // Show does not touch this flag, so the later weapons need it switched back on here.
        Step("the stance", static () => Fight.autoAttacking = true);
        Show("the moon lake", 1403, seconds: 12);
        Show("the crater", 3405, seconds: 16);
        Show("the sky harbour", 2405, seconds: 12);
        Show("day meets night", 2406, seconds: 20);
        Show("the hall of thunder", 4405, seconds: 12);
        Show("the plot", 4402, seconds: 4);
        Show("the dragon", 4403, seconds: 12);
    }

    /// <summary>
    /// Read anew at each use, because no battle need exist while the constructor queues the steps.
    /// </summary>
    private static BattleObject Fight => Main.battleObject!;

    private static void Wear(int item)
    {
        DevSteps.Wear(item);
        // Comes after the change of weapon, so that it counts for the hero who is then in the
        // battle.
        Fight.hero.invincibleCount++;
    }

    private void Show(string name, int item, int seconds)
    {
        // Shared by the lambdas below: the first step sets it, and the expectations measure from
        // there.
        var since = 0L;
        Step(name, () =>
        {
            Wear(item);
            since = Time.FrameCount;
        });
        // For 12 seconds the moments are 4, 8 and 12, and their expectations hold from 3, 7 and 11
        // seconds on.
        foreach (var moment in Enumerable.Range(1, seconds / 4).Select(static step => step * 4))
        {
            Expect("they fight", () => (Time.FrameCount - since) * Time.FixedStep >= moment - 1);
            Step($"after {moment} seconds", static () => { });
        }

        Step("take a plain weapon", static () => Wear(PlainWeapon));
    }
}
