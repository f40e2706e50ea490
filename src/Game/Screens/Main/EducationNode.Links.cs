using System.Globalization;

namespace EducationUI;

/// <summary>Handles links in notices, mails and descriptions.</summary>
public partial class EducationNode
{
    /// <param name="linkHref">"copy:" and a text, "mail:" and an address, "item:gold=100", or a web page.</param>
    public void clickDescLink(string linkHref)
    {
        switch (linkHref.Split(':', 2))
        {
            case ["copy", var text]:
                UniClipUtils.CopyCodeToString(text);
                Toast.Show("复制成功");
                break;
            case ["mail", var address]:
                Feedback.mailFeedback(
                    address, null, LocalizedUtils.Format("[{0}]玩家邮件", CommonConfig.AppName), mainData.accountData?.orderId ?? 0);
                break;
            case ["item", var item] when ReadReward(item) is { } reward:
                PopupManager.Instance.ShowWindow(new ItemInfoWindow(reward));
                break;
            case ["item", _]:
                Log.Error("物品超链接格式错误" + linkHref);
                break;
            default:
                Pages.Open(linkHref);
                break;
        }
    }

    private static SimpleRewardConfig? ReadReward(string item) =>
        item.Split('=', StringSplitOptions.TrimEntries) is [var key, var number]
        && RewardKey.Read(key) is (not (SimpleRewardType.None or SimpleRewardType.LuckyBox) and var type, var id)
        && double.TryParse(number, CultureInfo.InvariantCulture, out var count)
            ? new SimpleRewardConfig(type, id, count)
            : null;
}
