namespace EducationUI;

/// <summary>Shares the player's invitation link for friends.</summary>
public partial class EducationNode
{
    public void inviteByDeeplink()
    {
        var sentence = LocalizedUtils.StringForKey("我苦练十年，却被奸人干扰，功力尽失。快下载进入Tallowmere，听听我的复仇大计！");
        mainData.accountData?.getDeeplink(
            link =>
            {
                Device.Clipboard = link;
                ShareUtil.ShareText(null, sentence, link, null);
            },
            NTPManager.Instance.time);
    }
}
