/*
 * Scripts a walk through both revive offers: the hero dies, gems buy him another life, and then
 * the battle status is set to TimeOutRevive to bring on the second offer. Each Expect states what
 * must hold before the next Step.
 */
namespace Game.Meta;

/// <summary>The offers after the hero's death and after the time has run out.</summary>
public sealed class RevivePreview : PlayerPreview
{
    public RevivePreview() : base(SamplePlayer.Mid)
    {
        Expect("the fight is on", () => Main.battleObject.battleStatus == BattleStatus.WaveStay);
        Step("the hero falls", () => Fall(Main.battleObject.hero));
        Expect("another life is offered", () => UIRoot.Instance.TopWindow is ReviveWindow { OnShowWindow: true });
        Step("pay", () => Tap(Top<ReviveWindow>().viewNode.gemBtn));
        Expect("he fights on", () => Main.battleObject.hero.active && UIRoot.Instance.TopWindow == null);
        Step("the time is up", () => Main.battleObject.battleStatus = BattleStatus.TimeOutRevive);
    }

    internal static void Fall(Hero hero)
    {
        // Subtracts the full maximum, so the blow doesn't depend on how much health is left.
        hero.ins.changeCurrentHealth(-hero.ins.maxHealth);
        hero.triggerDeath();
    }
}
