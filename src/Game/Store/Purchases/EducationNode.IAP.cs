namespace EducationUI;

/// <summary>Tells the player why a purchase has failed.</summary>
public partial class EducationNode
{
    private const string TillIsBusy = "网络不稳定，暂未连接到商店，请稍后再试。";

    private void startIAP()
    {
        Scope.Listen(mainData, it => it.buyIAPFailEvent += MainData_BuyIAPFailEvent);
        Scope.Listen(StoreManager.Instance, it => it.purchaseFailEvent += Instance_FailPurchaseEvent);
    }

    private void MainData_BuyIAPFailEvent(IAPInstance? order, string? productId, IAPErrorType errorType, int statusCode, string? reason)
    {
        if (errorType == IAPErrorType.StoreError)
            return; // the till's own event tells of it

        if (errorType == IAPErrorType.ServerError)
            processIAPServerError(order, statusCode, reason);
        else if (statusCode == IAPErrorCode.NoOpenId && productId != null)
            TellOfPurchase("购买失败，请重试！", "重试", () => mainData.buyIAP(productId, ""));
        else if (statusCode == IAPErrorCode.OverRation)
            TellOfPurchase("老赊今天赊不起这一件了。挑件小的，或者明天再来。");
        else if (statusCode == IAPErrorCode.NoProductsAvailable)
            TellOfPurchase(TillIsBusy);
        else if (statusCode == IAPErrorCode.PurchasingUnavailable)
            TellOfPurchase("请登录Google Service后购买");
        else
            TellOfPurchase("网络连接超时！如购买未到货，可尝试稍后重启游戏，系统会自动补发。");
    }

    private static void processIAPServerError(IAPInstance? order, int statusCode, string? reason)
    {
        if (!string.IsNullOrEmpty(reason))
            TellOfPurchase(reason);
        else
            SendErrorMsg(statusCode, order == null ? "" : $"订单号:{order.orderId}, 交易流水:{order.transactionId}");
    }

    private static void Instance_FailPurchaseEvent(PurchaseData purchaseData, TillProduct? product, PurchaseFailureReason reason)
    {
        if (reason != PurchaseFailureReason.UserCancelled)
            SendErrorMsg((int)reason, "");
    }

    /// <summary>Opens the draft of a mail about it.</summary>
    private static void SendErrorMsg(int errorCode, string errorMsg)
    {
        Log.Error($"purchase error, code: {errorCode} errMsg: {errorMsg}");
        TellOfPurchase(TillIsBusy, "反馈草稿", () => Feedback.sendFeedback(
            CommonConfig.SupportEmail, LocalizedUtils.Format("{0} purchase feedback", CommonConfig.AppName),
            LocalizedUtils.Format("购买商品时似乎遇到了一点麻烦，请稍后尝试，或者联系我们{0}", CommonConfig.SupportEmail),
            LocalizedUtils.Format(
                "userId:{0}, version:{1}, errorMsg:{2}, errorCode:{3}, device:{4}, system:{5}",
                AccountDataHandler.Instance.dataRoot?.userId, Device.AppVersion, errorMsg, errorCode, Device.Model,
                Device.OperatingSystem)));
    }

    /// <param name="offer">The action of the button, if it does more than close the window; then there is a second button to decline.</param>
    private static void TellOfPurchase(string sentence, string button = "好的", Action? offer = null) =>
        PopupManager.Instance.ShowWindow(new SimpleAlertWindow(
            LocalizedUtils.StringForKey("提示"), LocalizedUtils.StringForKey(sentence),
            offer == null ? SimpleAlertWindowType.OnlyOkBtn : SimpleAlertWindowType.ConfirmBtn, offer,
            okBtnTitle: LocalizedUtils.StringForKey(button), cancelBtnTitle: LocalizedUtils.StringForKey("算了吧")));
}
