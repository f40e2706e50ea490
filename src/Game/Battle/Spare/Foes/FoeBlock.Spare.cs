/*
 * Shows a block text, but only when the foe passed in is this one.
 */
namespace Game.Battle;

partial class FoeBlock
{
    public void onHeroAttack(Foe foe)
    {
        if (foe == enemy)
            enemy.textObject.addText(TextKey, LocalizedUtils.StringForKey("格挡"), 1, null, "heal", "shineAni");
    }
}
