namespace Game.Data.Configs;

partial class TrialBonusConfigRoot
{
    // TODO: live events
    public void reload() { }
}
