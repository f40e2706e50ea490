namespace Game.Meta;

/// <summary>The settings of a player in the middle of the game, and the windows that open from them.</summary>
public sealed class SettingPreview : PlayerPreview
{
    public SettingPreview() : base(SamplePlayer.Mid)
    {
        Open("the settings", () => new SettingWindow());
        Open("another name, for gems", () => new NameModifyWindow());
        Open("binding the game to an account", () => new BindWindow());
        Open("deleting it", () => new AccountDeleteWindow());
    }
}
