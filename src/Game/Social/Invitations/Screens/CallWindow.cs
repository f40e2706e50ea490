/*
 * Leads the player from choosing a name to his manual, and hosts the pages for his team and for
 * another player's code. A name goes to the server first and is stored only in OnNameStored, when
 * the answer arrives; the OK button then continues from there. Codes and invitees come through
 * AskInviteCode, and the root's RecordApplied redraws the manual page. The window closes when the
 * event's run ends.
 */
using CallUI;

namespace Game.Social;

/// <summary>An invitation event: the player's manual with its code, his invitees, and the input for another player's code.</summary>
public sealed class CallWindow : BattleWindow<CallMainNode, CallNode>
{
    private readonly CallForm form;

    /// <summary>Whether the OK button has sent the name, so that the window goes on when the answer arrives.</summary>
    private bool _postByNormalBtn;

    public CallWindow(CallForm form)
    {
        this.form = form;
        AddPackages("HDCommonUI", form.Package);
    }

    public override int showResource => Resource.Gem;

    private CallDataRoot Root => form.Root;

    private TextInput NameField => viewNode.normalNode.inputNameNode.inputLabel;

    /// <summary>Returns true, with a message, while the player has no code.</summary>
    internal static bool codeTips(CallForm form)
    {
        if (form.Root.code == null)
            Toast.Show("未连接到网络，暂未获取到你的秘籍编号！请联网后重试。");
        return form.Root.code == null;
    }

    protected override void OnInit()
    {
        base.OnInit();
        OnInitHead();
        OnInitNormal();
        OnInitMyCall();
        viewNode.myTeamNode.reload(educationNode, form, copyBtnEvent);
        viewNode.inputNode.reload(educationNode, form);
        foreach (var field in (TextInput[])[NameField, viewNode.inputNode.inputNode.inputLabel])
        {
            field.FocusGained.Add(() => ProhibitAppQuit = true);
            field.FocusLost.Add(() => ProhibitAppQuit = false);
        }

        // Names are kept between runs, so a player who chose one in an earlier run goes straight
        // to his manual.
        viewNode.status.SelectedPage = Root.name == null ? "normal" : "myCall";
        Scope.OnRunEnd(educationData, form.Event, CloseBtnEvent);
        educationData.AskInviteCode(form); // he may have come by a task's banner instead of the list
        viewNode.myTeamTabBtn.Clicked.Add(() => educationData.AskInviteCode(form)); // a friend may just have typed his code
    }

    private void OnInitHead()
    {
        viewNode.kind.SelectedPage = form.Key;
        viewNode.sceneLoader.Url = form.Picture("Scene");
        viewNode.timeNode.reload(educationNode, form.Event, null, static () => "");
        viewNode.timeNode.infoBtn.Visible = true;
        viewNode.timeNode.infoBtn.Clicked.Add(normalRuleBtnEvent);
        Scope.BindBadge(form.NameBadge, viewNode.myBookTabBtn.redPointStatus);
        Scope.BindBadge(form.SlotsBadge, viewNode.myTeamTabBtn.redPointStatus);
        if (form.Event.currData is { } content)
            Scope.BindBadge(content.redPointTaskTabKey, viewNode.inputTabBtn.redPointStatus);
    }

    private void OnInitNormal()
    {
        viewNode.normalNode.okBtn.Clicked.Add(normalOKBtnEvent);
        viewNode.normalNode.ruleBtn.Clicked.Add(normalRuleBtnEvent);
        viewNode.normalNode.bundleLoader.Url = form.Picture("Book0");
        NameField.Prompt = Markup.Escape(educationData.playerData?.showName ?? "");
        NameField.Text = Root.name ?? educationData.playerData?.showName ?? "";
        // The proposed name is cleared on focus so that he can type at once, while a stored name
        // stays for editing. If he leaves the field empty, updateName sends nothing.
        NameField.FocusGained.Add(() => NameField.Text = Root.name == null ? "" : NameField.Text);
        NameField.Submitted.Add(updateName);
        NameField.FocusLost.Add(updateName);
        Scope.Listen(HttpUtils.Instance?.inviteCodeUpdateRequest, it =>
        {
            // The request is shared by the invitation events, so the key and name are taken from
            // its body and checked in OnNameStored.
            it.requestSuccEvent += _ => OnNameStored(it.body.Key, it.body.Name);
            // Without this, a name stored later just by leaving the field would move the window on
            // as if OK had been clicked.
            it.requestFailEvent += _ => _postByNormalBtn = false;
        });
    }

    private void normalRuleBtnEvent() => PopupManager.Instance.ShowWindow(new CallRulesWindow(form));

    /// <summary>
    /// Only sends the name. Root.name stays as it was until the server has accepted the new one,
    /// and a blank or unchanged name is not sent.
    /// </summary>
    private void updateName()
    {
        if (NameField.Text is var typed && !AccountRules.IsBlank(typed) && typed != Root.name)
            HttpUtils.Instance?.inviteCodeUpdateRequest.request(form.Key, typed);
    }

    /// <summary>
    /// Runs twice for a player without a name. The click sends the typed name, or his shown name if
    /// the field is blank, and returns; when the answer has been stored, OnNameStored calls it
    /// again, and now it draws a manual and opens the share window. With a name already stored, one
    /// click does the second part directly.
    /// </summary>
    private void normalOKBtnEvent()
    {
        if (string.IsNullOrEmpty(Root.name))
        {
            if (AccountRules.IsBlank(NameField.Text))
                NameField.Text = educationData.playerData?.showName ?? "";
            _postByNormalBtn = true;
            updateName();
            return;
        }

        viewNode.status.SelectedPage = "myCall";
        // Must come before the next two lines, which show the manual that is drawn here.
        educationData.refreshCallId(form);
        reloadMyCall();
        PopupManager.Instance.ShowWindow(new CallShareWindow(form));
    }

    private void OnNameStored(string key, string name)
    {
        if (key != form.Key || name is "")
            return;

        // The name has to be set before normalOKBtnEvent runs, which would otherwise find none and
        // send it again.
        educationData.setCallName(form, name);
        if (_postByNormalBtn)
            normalOKBtnEvent();
        _postByNormalBtn = false;
    }

    private void OnInitMyCall()
    {
        viewNode.myInfoNode.shareBtn.Clicked.Add(myInfoShareBtnEvent);
        viewNode.myInfoNode.codeNode.Clicked.Add(copyBtnEvent);
        // The code may arrive only after the window has opened, and its label is empty until then.
        Scope.Listen(Root, it => it.RecordApplied += reloadMyCall);
        reloadMyCall();
    }

    private void reloadMyCall()
    {
        var card = viewNode.myInfoNode;
        CallShareWindow.ShowManual(form, card.nameLabel, card.bookLabel, card.descLabel, card.bookIconNode);
        card.codeNode.codeLabel.Text = Root.code ?? "";
    }

    private void myInfoShareBtnEvent()
    {
        // Only a message here: the share window opens even without a code and leaves its place
        // empty.
        codeTips(form);
        PopupManager.Instance.ShowWindow(new CallShareWindow(form));
    }

    /// <summary>
    /// Serves both the code on the manual page and the team page, which gets it as a callback in
    /// OnInit.
    /// </summary>
    private void copyBtnEvent()
    {
        if (codeTips(form))
            return;

        var sentence = LocalizedUtils.Format(
            "我有一本绝世武功要传授于你！来《{0}》，输入我的秘籍编号 【{1}】，一起称霸武林！", CommonConfig.AppName, Root.code!);
        var page = UrlUtils.GetAppUrl();
        // The address goes on a line of its own, and is left out if Pages.IsReal rejects it.
        Device.Clipboard = Pages.IsReal(page) ? $"{sentence}\n{page}" : sentence;
        Toast.Show("复制成功");
    }
}
