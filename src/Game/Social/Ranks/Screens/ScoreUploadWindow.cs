namespace Game.Social;

/// <summary>Asks whether to repeat a failed upload of a score. The score is kept in any case.</summary>
public sealed class ScoreUploadWindow(Action upload) : SimpleAlertWindow(
    LocalizedUtils.StringForKey("提示"),
    LocalizedUtils.StringForKey("本次得分上传失败，是否需要重新上传？\n（上传失败也没关系，可以正常获得本局奖励，下一次挑战结束后也会再次尝试将您本次得分上传）"),
    SimpleAlertWindowType.ConfirmBtn, upload,
    okBtnTitle: LocalizedUtils.StringForKey("是"), cancelBtnTitle: LocalizedUtils.StringForKey("否"));
