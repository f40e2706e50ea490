/*
 * Registers a scripted tour of the dressing windows for a late sample player. Each tap looks for
 * its window on top, so it has to follow the Open step of that window.
 */
namespace Game.Meta;

/// <summary>The lists of portraits and titles, and both as rewards.</summary>
public sealed class ProfilePreview : PlayerPreview
{
    public ProfilePreview() : base(SamplePlayer.Late)
    {
        Open("portraits", () => new AvatarSettingWindow());
        // The indexes here and below are positions in the list, not ids, so they depend on the
        // order of the configs.
        Step("one for gems", () => Tap(Top<AvatarSettingWindow>().viewNode.list.list.GetItem(4)!));
        Step("one of an event", () => Tap(Top<AvatarSettingWindow>().viewNode.list.list.GetItem(15)!));
        Open("titles", () => new TitleSettingWindow());
        Step("one for gems", () => Tap(Top<TitleSettingWindow>().viewNode.list.list.GetItem(5)!));
        Step("one of the arena", () => Tap(Top<TitleSettingWindow>().viewNode.list.list.GetItem(8)!));
        Step("a timed one", () => Tap(Top<TitleSettingWindow>().viewNode.list.list.GetItem(10)!));
        // The count -1 is PlayerTitleData.ForEver.
        Open("a title as a reward", () => new ItemInfoWindow(new SimpleRewardConfig(SimpleRewardType.Title, 11, -1)));
        Open("a portrait as a reward", () => new ItemInfoWindow(new SimpleRewardConfig(SimpleRewardType.Avatar, 20, 1)));
    }
}
