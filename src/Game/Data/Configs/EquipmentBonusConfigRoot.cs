namespace Game.Data.Configs;

partial class EquipmentBonusConfigRoot
{
    // TODO: live events
    public void reload() { }
}
