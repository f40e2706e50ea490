/*
 * Runs one form for two uses: the selected tab decides whether Submit ends in SignUp or SignIn,
 * which the subclasses implement. Submit checks the fields first, then the subclass blocks the
 * window with AwaitAnswer and sends a request. An accepted request closes the window, and a
 * refused one unblocks it for another try. If a subclass gives up before sending anything, it must
 * call StopWaiting itself.
 */
using LoginUI;

namespace Game.Meta;

/// <summary>
/// Asks for a name and a password, of a new or a known account. Stays open until the server has accepted them. The password is
/// never shown or stored.
/// </summary>
/// <param name="status">The page of the layout.</param>
public abstract class PasswordWindow(string status) : PopupWindow<LoginMainNode, LoginNode>
{
    protected static AccountData Account => AccountDataHandler.Instance.dataRoot;

    /// <summary>The requests whose answers this window waits for.</summary>
    protected abstract HttpRequest[] Calls { get; }

    private TextInput NameField => viewNode.nameNode.textLabel;

    private TextInput PasswordField => viewNode.pwdNode.textLabel;

    private TextInput RepeatField => viewNode.repeatNode.textLabel;

    private bool IsNew => viewNode.tab.SelectedPage == "new";

    protected abstract void SignUp(string name, string password);

    protected abstract void SignIn(string name, string password);

    protected override void OnInit()
    {
        base.OnInit();
        viewNode.status.SelectedPage = status;
        Prepare(viewNode.nameNode, "用户名", "最多6个汉字或20个字母");
        Prepare(viewNode.pwdNode, "密码", "最多20个字母或数字");
        Prepare(viewNode.repeatNode, "确认密码", "再输入一次");
        PasswordField.Password = RepeatField.Password = true;
        viewNode.tab.Changed.Add(OnTab);
        viewNode.registerButton.Clicked.Add(Submit);
        viewNode.loginButton.Clicked.Add(Submit);
        // A request that is sent but not listed in Calls reaches neither handler, so its answer
        // wouldn't unblock or close the window.
        foreach (var call in Calls)
        {
            Scope.Listen(call, it => it.requestSuccEvent += OnAccepted);
            Scope.Listen(call, it => it.requestFailEvent += OnRefused);
        }
    }

    protected override void OnShown()
    {
        base.OnShown();
        OnTab();
    }

    /// <summary>Blocks the window until the server has answered, so that nothing is sent twice.</summary>
    protected void AwaitAnswer()
    {
        // Without the focus, the Return key can't submit the form a second time.
        TextInput.Blur();
        (Touchable, ProhibitAppQuit) = (false, true);
    }

    protected void StopWaiting() => (Touchable, ProhibitAppQuit) = (true, false);

    protected virtual void OnAccepted(HttpRequest request) => CloseBtnEvent();

    private void OnRefused(HttpRequest request)
    {
        StopWaiting();
        // An unknown result doesn't tell which field is wrong, so none is selected.
        if (!request.responseParam.isUnknown)
            Correct(IsNew ? NameField : PasswordField);
    }

    private void Prepare(LoginInputNode row, string caption, string prompt)
    {
        row.nameLabel.Text = LocalizedUtils.StringForKey(caption);
        row.textLabel.Prompt = LocalizedUtils.StringForKey(prompt);
        row.Clicked.Add(row.textLabel.Focus);
        row.textLabel.Submitted.Add(OnReturnKey);
    }

    /// <summary>
    /// Links the fields in a ring: name, password, repeat and back to name for a new account, but
    /// only name and password for a known one. Before the window is shown the focus is left alone,
    /// as OnShown calls this again.
    /// </summary>
    private void OnTab()
    {
        (NameField.Next, PasswordField.Next, RepeatField.Next) = (PasswordField, IsNew ? RepeatField : NameField, NameField);
        if (OnShowWindow)
            NameField.Focus();
    }

    private void OnReturnKey()
    {
        // A Next that leads back to the name marks the last field, so Return submits there: in the
        // repeat field for a new account, in the password field for a known one.
        if (TextInput.Focused?.Next is { } next && next != NameField)
            next.Focus();
        else
            Submit();
    }

    private void Submit()
    {
        // Spaces around the name are dropped, but those in the password count. The checks stop at
        // the first failure, so the player gets one complaint at a time.
        var (name, password) = (NameField.Text.Trim(), PasswordField.Text);
        if (AccountRules.IsBlank(name))
            Complain(NameField, "需要输入用户名登录");
        else if (!IsAllowed(name))
            Complain(NameField, $"ServerErrorKey{(int)ServerErrorCode.ILLEGAL_NAME}");
        else if (password == "")
            Complain(PasswordField, "需要输入密码登录");
        else if (!IsAllowed(password))
            Complain(PasswordField, "密码太长或含有不可使用的字词");
        else if (!IsNew)
            SignIn(name, password);
        else if (RepeatField.Text != password)
            Complain(RepeatField, "两次输入的密码不一致");
        else
            SignUp(name, password);

        static bool IsAllowed(string text) => !AccountRules.HasBadWord(text) && !AccountRules.IsTooLong(text);
    }

    private static void Complain(TextInput field, string sentence)
    {
        Toast.Show(sentence);
        Correct(field);
    }

    /// <summary>Selects the text of the wrong field, so that typing replaces it.</summary>
    private static void Correct(TextInput field)
    {
        field.Focus();
        field.SelectAll();
    }
}
