namespace Game.Data.Configs;

partial class TreasureHubConfigRoot
{
    // TODO: live events
    public void reload() { }
}
