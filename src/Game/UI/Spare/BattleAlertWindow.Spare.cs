/*
 * Swaps the question's text, then has the content displayed again.
 */
namespace Game.UI;

partial class BattleAlertWindow
{
    public void SetViewContent(string text)
    {
        question.Content = text;
        displayContent();
    }
}
