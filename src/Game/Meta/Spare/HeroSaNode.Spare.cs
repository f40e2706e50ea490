/*
 * Lets the hero speak by passing false for mute.
 */
namespace EquipmentUI;

partial class HeroSaNode
{
    public void openHeroSpeak() => changeHeroMuteEvent(false);
}
