/*
 * Lists the developers' tools as buttons and prints what they report. Each tool gets Show as its
 * writer, so reports that are ready at once and answers that arrive later take the same path to
 * the output label. The mail window is the exception: it opens on its own.
 */
using TestUI;

namespace Game.Sdk;

/// <summary>The developers' tools with their reports. Long reports are shortened here; the clipboard has them in full.</summary>
internal sealed class ConsoleWindow : PopupWindow<ConsoleMainNode, ConsoleNode>
{
    private const int ShownLines = 120;

    protected override void OnInit()
    {
        base.OnInit();
        var tests = new TestWindow(Show);
        // Ends the listeners of the mail tools together with this window.
        Scope.Defer(tests.Dispose);
        (string Title, Action Run)[] tools =
        [
            ("Test mail", tests.testMailSet1),
            ("Write mail", static () => PopupManager.Instance.ShowWindow(new MailSetWindow())),
            ("Fetch mail", tests.testMailGet),
            ("Foe properties", tests.testAllFoeProperty),
            ("Foes by health", tests.ListFoesByHealth),
            ("Copy account", CopyAccount),
        ];
        viewNode.list.Fill(tools, (Button row, (string Title, Action Run) tool) =>
        {
            row.Text = tool.Title;
            row.Scope.On(row.Clicked, tool.Run);
        });
    }

    private void CopyAccount()
    {
        // Needs exactly two words; repeated spaces are ignored, and one or three words bring the
        // hint.
        if (viewNode.inputNode.Text.Split(' ', StringSplitOptions.RemoveEmptyEntries) is [var platform, var orderId])
            new AccountCopyObject(Show).start(platform, orderId);
        else
            Show("Type the provider and the account's number above.");
    }

    private void Show(string report)
    {
        // An answer from the server can arrive after the window was closed, when its label must
        // not be touched.
        if (IsDisposed)
            return;

        var lines = report.Split('\n');
        if (lines.Length > ShownLines)
        {
            // Copied before shortening and escaping, so the clipboard has the raw text. A report
            // of 121 lines shows the heading and its first 120.
            Device.Clipboard = report;
            report = $"All {lines.Length} lines are in the clipboard.\n{string.Join('\n', lines.Take(ShownLines))}";
        }

        // Escaped because reports can hold server text with characters that the label would read
        // as markup.
        viewNode.output.bodyLabel.Text = Markup.Escape(report);
    }
}
