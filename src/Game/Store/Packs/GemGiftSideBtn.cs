namespace EducationUI;

/// <summary>The button of the gem gift, from an account's second day on, or from its third for advanced players. It is in no column.</summary>
public partial class GemGiftSideBtn : SideButton
{
    private const int Day = 24 * IC.OneHour;
    private const int FarStage = 200;

    protected override string? redPointKey => RedPointKey.GemGift;

    protected override bool isOpen =>
        educationData.accountData is { } account
        && NTPManager.Instance.time - account.registerTime > (educationNode.maxStage > FarStage ? 2 * Day : Day);

    protected override void onClickAction() { }
}
