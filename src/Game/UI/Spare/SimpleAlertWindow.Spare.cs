namespace Game.UI;

partial class SimpleAlertWindow
{
    // Available once the window has been shown:
    public Button ConfirmButton => Body.confirmButton;

    public void SetViewContent(string text)
    {
        question.Content = text;
        displayContent();
    }
}
