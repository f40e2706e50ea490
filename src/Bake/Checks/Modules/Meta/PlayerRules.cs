namespace Bake.Checks;

/// <summary>Portraits and titles have texts and pictures, and there is a default portrait.</summary>
internal sealed class PlayerRules : ContentRules
{
    protected override void Check()
    {
        Need(
            "player.avatar.0.unlocked", "player.avatar.*.icon", "player.avatar.*.name", "player.avatar.*.desc",
            "player.title.*.title", "player.title.*.desc", "player.title.*.channel");
        NeedPictures("player.avatar.*.icon", "ui://CommonUI/portrait");
        NeedPictures("player.title.*.bg", "ui://TitleCommonUI/titleBg");
    }
}
