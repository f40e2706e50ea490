namespace Bake.Checks;

/// <summary>Portraits and titles have words, and everybody has a portrait to fall back on.</summary>
internal sealed class PlayerRules : ContentRules
{
    protected override void Check() => Need(
        "player.avatar.0.unlocked", "player.avatar.*.icon", "player.avatar.*.name", "player.avatar.*.desc",
        "player.title.*.title", "player.title.*.desc", "player.title.*.channel");
}
