namespace Game.Data.Configs;

partial class LoginBonusConfigRoot
{
    // TODO: calendars
    public void reload() { }
}
