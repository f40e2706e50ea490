/*
 * Walks through the sticker screens with a sample player, whose data the steps read and change
 * through Hub. Order matters in places: "what it held" works on the window that "a letter" has
 * opened.
 */
using Messages;

namespace Game.Meta;

/// <summary>The album and its windows.</summary>
public sealed class StickerPreview : PlayerPreview
{
    public StickerPreview() : base(SamplePlayer.Mid)
    {
        Step("the album", () =>
        {
            Main.uiNode.eduTab = EduTab.Equipment;
            Main.uiNode.equipNode.onClickStickerTab();
        });
        Open("a set", () => new StickerSetWindow(Set(3)));
        Open("a spare sticker", () => new StickerDetailWindow(Set(3).stickerDataList[0]));
        Open("giving it away", () =>
        {
            // Replaces the friend data, so the list has two rows: one friend seen a minute ago,
            // one 9000 seconds ago.
            FriendDataHandler.Instance.dataRoot.model = new FriendAllModel { List = { Friend("阿九", 60), Friend("路人甲", 9000) } };
            return new StickerApplyMsgWindow(Set(3).stickerDataList[0]);
        });
        Open("a letter", () => new StickerGainWindow(Letter(), 4));
        // The cast needs the letter's window on top. The tap skips the reveal and shows the
        // result.
        Step("what it held", () => Tap(((StickerGainWindow)UIRoot.Instance.TopWindow!).viewNode.skipArea));
        Open("a set is complete", () =>
        {
            // One more copy of each sticker leaves none missing in the set. ClaimStickerSets then
            // returns it along with other sets that are ready.
            Set(5).stickerDataList.ForEach(sticker => Hub.addSticker(sticker.id, 1));
            return new StickerCompleteWindow(Hub.ClaimStickerSets());
        });
    }

    private static List<StickerDataObj> Letter()
    {
        // UntoldStickers is built from open receipts, so the chest has to be claimed before it is
        // read.
        Hub.claimReward([new SimpleRewardConfig(SimpleRewardType.Chest, 9003, 1)], RewardChannel.Sticker);
        return Hub.UntoldStickers;
    }

    private static FriendModel Friend(string name, int secondsAway) =>
        new() { UserName = name, Infos = { ["lpt"] = $"{NTPManager.Instance.time - secondsAway}" } };

    private StickerSetData Set(int id) => Hub.stickerDataRoot!.stickerSets[id];
}
