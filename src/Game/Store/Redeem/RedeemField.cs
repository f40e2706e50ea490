using EducationUI;
using Messages;

namespace SettingUI;

/// <summary>The input for gift codes and friends' invitations in the settings.</summary>
public partial class RedeemField
{
    private EducationNode main = null!;
    private Window window = null!;

    private GameLink? Invitation => GameLink.Read(redeemLabel.Text) is { Kind: GameLink.Invite } link ? link : null;

    /// <param name="window">Blocked while the server is asked.</param>
    public void reload(EducationNode educationNode, Window window)
    {
        Scope.Renew(educationNode);
        (main, this.window) = (educationNode, window);
        Visible = HttpUtils.Instance?.sys is { isCodeVersion: true };
        redeemLabel.Text = "";
        Scope.On(redeemLabel.Submitted, () => redeemLabel.Text = Invitation == null ? redeemLabel.Text.ToUpperInvariant() : redeemLabel.Text);
        Scope.On(redeemBtn.Clicked, Send);
        Scope.Listen(HttpUtils.Instance?.friendAddRequest, it =>
        {
            it.requestSuccEvent += _ =>
            {
                redeemLabel.Text = "";
                Toast.Show(it.answer.Result ? "已添加好友" : "好友申请已送出，等他同意");
            };
            it.requestFailEvent += FriendAddWindow.OnRefused;
        });
        Scope.Listen(HttpUtils.Instance?.redeemUseRequest, it =>
        {
            it.requestSuccEvent += _ => OnAccepted(it.answer.Data);
            it.requestFailEvent += _ => End(it.responseParam is { isUnknown: false, message: { Length: > 0 } told }
                ? told
                : "无法连接到服务器，请检查你的网络连接");
        });
    }

    private void Send()
    {
        var code = redeemLabel.Text.Trim();
        if (!window.Touchable)
            return;

        if (code.Length == 0)
        {
            redeemLabel.Focus();
            return;
        }

        if (Invitation is { } invitation)
        {
            if (invitation.Inviter == main.mainData.accountData?.userId)
                Toast.Show("这是你自己的邀请，要朋友来用");
            else
                DeepLinkSDKManager.Receive(invitation.ToString());
            return;
        }

        if (!code.All(char.IsLetterOrDigit))
        {
            Toast.Show("请输入正确的兑换码！");
            return;
        }

        window.Touchable = false;
        HttpUtils.Instance.redeemUseRequest.request(code);
    }

    private void OnAccepted(RedeemGetModel? model)
    {
        var record = model == null ? null : main.mainData.addRedeemByReward(model);
        if (record is not { status: RedeemStatus.Unlock })
            End(record?.status == RedeemStatus.Claim ? "兑换码已领取" : "兑换码已失效");
        else if (record.containsBucketReward)
            main.instantiateReward(
                record.rewardList, chosen => Show(record, main.mainData.claimRedeemReward(record, chosen)), () => End());
        else
            Show(record, main.mainData.claimRedeem(record));
    }

    private void Show(RedeemInstance record, SimpleRewardListConfig? reward)
    {
        End();
        if (reward == null)
            return;

        redeemLabel.Text = "";
        main.onClaimReward(reward, showPatronReward: true, forceWindow: true);
        StatManager.gt_redeemcode_claim(record.code, record.config.Desc);
    }

    private void End(string? notice = null)
    {
        window.Touchable = true;
        if (notice != null)
            Toast.Show(notice);
    }
}
