/*
 * Shows chat lines and chip requests merged by time in two lists, a full one and a strip that fits
 * the newest rows. reload subscribes to the clan's and the player's events, shows what is known
 * and asks for the history. Its answer starts the listening, which feeds addMsgs. addMsgs keeps
 * the chat lines in messages, and reloadFinalList joins them with the requests of clanData into
 * finalMessages, from which both lists are filled. Sending keeps the text in the input until the
 * server confirms it.
 */
using Messages;

namespace ClanUI;

/// <summary>The clan's chat in the hall, folded to a strip or open. Requests for chips are listed among its lines.</summary>
public partial class ClanChatNode
{
    private const float FadeSeconds = 0.4f, ShadeAlpha = 0.8f;

    // In the strip: the height of a line, and the space below each row.
    private const float LineHeight = 60, RowFoot = 4;

    /// <summary>
    /// Chat lines without requests, sorted by id, at most TIMManager.LimitCount. Each has a msg,
    /// which addMsgs relies on when it compares ids.
    /// </summary>
    private readonly List<TimMsgObj> messages = [];
    private EducationData educationData = null!;
    private ClanData clanData = null!;
    /// <summary>
    /// The input as it stood at the last sending, untrimmed, so that it can be compared with the
    /// input and cut from its start.
    /// </summary>
    private string sent = "";

    /// <summary>
    /// The <see cref="CallNumber"/> of the sent text while it stands in the input. If the answer was lost, the server may have the line, so sending it
    /// again must not say it twice. Once the player has deleted it, the same words are a new line.
    /// </summary>
    private long sentNumber;
    /// <summary>
    /// The greatest height of the strip. FitStrip changes the list's own height, so this is read
    /// once, before the first fitting.
    /// </summary>
    private float stripRoom;

    /// <summary>The lines of both lists, the oldest first.</summary>
    public List<TimMsgObj> finalMessages { get; private set; } = [];

    private bool IsOpen => status.SelectedPage == "full";

    /// <summary>False if it was already folded.</summary>
    public bool Fold()
    {
        var wasOpen = IsOpen;
        SetOpen(false);
        return wasOpen;
    }

    protected override void OnCreated()
    {
        stripRoom = msgBottomList.Height;
        okBtn.Clicked.Add(okBtnEvent);
        textNode.userNameLabel.Submitted.Add(okBtnEvent);
        // Typing on behind the sent text keeps its number, but changing the text itself drops it:
        // after "hello", "hello all" keeps it and "hell" does not.
        textNode.userNameLabel.Changed.Add(() =>
        {
            if (!textNode.userNameLabel.Text.StartsWith(sent, StringComparison.Ordinal))
                sentNumber = 0;
        });
        downBtn.Clicked.Add(showOrHideEvent);
        fullBg.Clicked.Add(() => SetOpen(false));
        sendBtn.Clicked.Add(sendBtnEvent);
        donateBtn.Clicked.Add(donateBtnEvent);
        donateBtn2.Clicked.Add(donateBtnEvent);
        textNode.Clicked.Add(textNode.userNameLabel.Focus);
        msgList.ChooseItem = itemProvider;
    }

    public void reload(EducationData educationData, ClanData clanData)
    {
        Scope.Renew(educationData.mainNode);
        (this.educationData, this.clanData) = (educationData, clanData);
        Scope.Listen(clanData, it =>
        {
            it.updateAction += _ => checkReloadDonateList();
            it.quitAction += (_, _, _) => clanQuitAction();
        });
        Scope.Listen(educationData, it =>
        {
            // A new request of the player may only add a row, while a donation also shows a toast.
            it.donateAddSuccAction += checkReloadDonateList;
            it.donateUpdateSuccAction += donateUpdateSuccAction;
            // Brings the lines sent without a callback, such as notices. A text typed here has its
            // own callback and does not raise this event.
            it.sendTextToIMSuccAction += (_, _, jsonParam, _) => addMsgs(TIMManager.LinesOf(jsonParam));
        });
        Scope.EverySecond(() => donateBtn.Greyed = donateBtn2.Greyed = !clanData.donate.canDonate);
        // Shows the requests and any lines already held without waiting for the history.
        reloadFinalList();
        if (clanData.hasClan && educationData.timLogined)
            TIMManager.Instance.getMsgList(clanData.clanGroupName, null, getMsgListResult);
    }

    /// <summary>The player's own lines arrive twice: as the answer to his call and as news.</summary>
    public void addMsgs(IList<ChatLineModel> lines)
    {
        var known = messages.Count;
        // Skips lines whose id is already held. Lines that GetObj can't read come back as null and
        // are dropped by OfType.
        messages.AddRange(lines.Where(line => !messages.Exists(one => one.msg!.Id == line.Id))
            .Select(TimMsgObj.GetObj).OfType<TimMsgObj>().ToList());
        // Without a new line the lists stay as they are, since rebuilding would scroll them to the
        // end.
        if (messages.Count == known)
            return;

        // Answers come newest first, but the oldest must stand first here, also for the trimming
        // below, which cuts from the front. With 53 lines and a limit of 50 it removes the first
        // 3; with 20 it removes none.
        messages.Sort(static (one, other) => one.msg!.Id.CompareTo(other.msg!.Id));
        messages.RemoveRange(0, Math.Max(0, messages.Count - TIMManager.LimitCount));
        reloadFinalList();
    }

    /// <summary>If loading the history has failed, listening loads it as soon as the server answers.</summary>
    private void getMsgListResult(int code, string desc, string jsonParam, string userData)
    {
        EducationData.LogChatFailure(nameof(getMsgListResult), code, desc, jsonParam, userData);
        // The answer comes in a later frame, when the node may be gone or the clan left.
        if (IsDisposed || !clanData.hasClan)
            return;

        var history = TIMManager.LinesOf(jsonParam);
        addMsgs(history);
        // The first line of the history is the newest, so listening goes on after it. An empty or
        // failed history gives 0. The scope's name is the one clanQuitAction drops.
        TIMManager.Instance.Listen(Scope.Fresh("listening"), userData, history.FirstOrDefault()?.Id ?? 0, addMsgs);
    }

    private void reloadFinalList()
    {
        var donateMessages = clanData.donateModels.Values.Select(TimMsgObj.GetMsgByDonateModel);
        // The sort is stable, so at equal times a chat line stands before a request. itemProvider
        // reads this list by index, so it must be set before msgList is filled.
        finalMessages = [.. messages.Concat(donateMessages).OrderBy(static line => line.timeStamp)];
        isEmpty.SelectedIndex = finalMessages.Count == 0 ? 1 : 0;
        msgList.ItemCount = 0;
        msgList.Fill<UIObject, TimMsgObj>(finalMessages, itemRenderer);
        msgBottomList.Fill(finalMessages,
            (ClanChatViewCellNode row, TimMsgObj line) => row.reload(educationData, line, onClickTextLink, msgBottomList.Width));
        ScrollToNewest();
    }

    private void ScrollToNewest()
    {
        foreach (var list in (UIList[])[msgList, msgBottomList])
        {
            // The content height is read below, so the new rows must be laid out first. The strip
            // gets its height before it is scrolled, since the height decides where its end lies.
            list.LayoutNow();
            if (list == msgBottomList)
                FitStrip(list.Scroll!.ContentHeight);
            list.Scroll!.SetPos(0, list.Scroll.ContentHeight);
        }
    }

    /// <summary>Fits the strip to the newest messages that fit as a whole. Of a longer message it shows the last lines.</summary>
    private void FitStrip(float contentHeight)
    {
        // Measures from the top of each row to the end of the content, oldest row first, so the
        // first height that fits holds the most rows. With rows at 0, 120 and 200, content of 300
        // and room for 200, the heights are 300, 180 and 100, and 180 is taken.
        var shown = msgBottomList.Children.Select(row => contentHeight - row.Y).FirstOrDefault(height => height <= stripRoom);
        // Zero means that not even the newest row fits, or that there is none. Then whole text
        // lines are shown: room for 200 gives floor(196 / 60) = 3 lines, thus 184, or less if the
        // content is lower.
        msgBottomList.Height = shown > 0
            ? shown
            : Math.Min(contentHeight, RowFoot + MathF.Floor((stripRoom - RowFoot) / LineHeight) * LineHeight);
    }

    /// <summary>
    /// Requests are tested first because they also have TypeMsg and would otherwise get the row of
    /// a notice.
    /// </summary>
    private string itemProvider(int index) => finalMessages[index] switch
    {
        { donateModel: not null } => ClanChatDonoteCellNode.URL,
        { type: TimMsgObj.TypeMsg } => ClanChatViewCellNode.URL,
        _ => ClanChatContentCellNode.URL,
    };

    private void itemRenderer(UIObject row, TimMsgObj line)
    {
        (row as ClanChatDonoteCellNode)?.reload(educationData, line.donateModel!);
        (row as ClanChatViewCellNode)?.reload(educationData, line, onClickTextLink, msgList.Width - 40);
        (row as ClanChatContentCellNode)?.reload(educationData, line);
    }

    private void okBtnEvent()
    {
        // The Submitted event of the input also leads here, so the button's state keeps a second
        // sending out while an answer is awaited.
        if (!okBtn.Touchable)
            return;

        // sendTextToIM drops an empty text without calling back, and the button would then stay
        // untouchable.
        if (textNode.userNameLabel.Text.Trim() == "")
        {
            textNode.userNameLabel.Focus();
            return;
        }

        // The same text sent again after a failure keeps its number; any other text gets a new
        // one.
        if (sentNumber == 0 || textNode.userNameLabel.Text != sent)
            sentNumber = CallNumber.Next();
        (okBtn.Touchable, sent) = (false, textNode.userNameLabel.Text);
        educationData.sendTextToIM(clanData.clanGroupName, sent.Trim(), sendTextToGroupResult, sentNumber);
    }

    /// <summary>If sending fails, the text goes back to the input, together with what he has typed since.</summary>
    private void sendTextToGroupResult(int code, string desc, string jsonParam, string userData)
    {
        EducationData.LogChatFailure(nameof(sendTextToGroupResult), code, desc, jsonParam, userData);
        if (IsDisposed)
            return;

        okBtn.Touchable = true;
        if (code != ChatCode.Done)
        {
            Toast.Show(code switch
            {
                ChatCode.NotAllowed => "当前不在门派内",
                ChatCode.TooFast => "说得太快了，喝口茶再说",
                _ => "消息没能送出，请重试",
            });
            return;
        }

        // The line has arrived, so the same words typed again must count as a new line.
        sentNumber = 0;
        // The text stood in the input all the while; now the sent part is cut and what was typed
        // behind it stays. "hello" sent and "hello all" in the input leaves " all".
        if (textNode.userNameLabel.Text.StartsWith(sent, StringComparison.Ordinal))
            textNode.userNameLabel.Text = textNode.userNameLabel.Text[sent.Length..];
        addMsgs(TIMManager.LinesOf(jsonParam));
    }

    private void onClickTextLink(TimMsgObj msg)
    {
        switch (msg.mId)
        {
            case TimMsgObj.MsgIdDonateEquipmentChip:
                // Opening scrolls to the newest line, so the scrolling to the request must follow
                // it.
                sendBtnEvent();
                msgList.ScrollToItem(finalMessages.IndexOf(msg));
                break;
            case TimMsgObj.MsgIdGetQ5Equipment when msg.Equipment is { } piece:
                PopupManager.Instance.ShowWindow(new EquipHandbookInfoWindow(piece));
                break;
            case TimMsgObj.MsgIdMysteryTrial when msg.userId != educationData.accountData?.userId:
                // An endTime of 0 means no end, so such a trial counts as open.
                if (msg.endTime > 0 && NTPManager.Instance.time >= msg.endTime)
                    Toast.Show("该试炼已关闭");
                else
                    PopupManager.Instance.ShowWindow(new ClanDetailWindow(clanData, "Trial"));
                break;
        }
    }

    private void showOrHideEvent() => SetOpen(!IsOpen);

    private void sendBtnEvent() => SetOpen(true);

    private void SetOpen(bool open)
    {
        if (open == IsOpen)
            return;

        // IsOpen reads this page, so it must change before the fade's end asks for it.
        status.SelectedPage = open ? "full" : "bottom";
        (fullBg.Visible, fullBg.Touchable) = (true, open);
        ScrollToNewest();
        // The shade stays visible while it fades out. The end of the fade asks IsOpen anew, so a
        // chat reopened during the fade keeps its shade.
        UIAction.createSequence(this).Append(UITweenConvert.fadeTo(fullBg, open ? ShadeAlpha : 0, FadeSeconds))
            .Call(() => fullBg.Visible = IsOpen);
    }

    private void donateBtnEvent()
    {
        if (clanData.donate.canDonate)
            PopupManager.Instance.ShowWindow(new ClanDonateWindow(sendBtnEvent));
        else
            Toast.Show(LocalizedUtils.Format("你已请求过装备碎片捐赠！{0}后再来吧～",
                DateTimeFormatter.Default2Unit.GetFormatString(clanData.donate.donateTime - NTPManager.Instance.time)));
    }

    private void donateUpdateSuccAction(ClanUpdateDonateReq req)
    {
        Toast.Show(LocalizedUtils.Format("捐赠成功，你已捐出1个{0}", educationData.equipmentDataRoot.getData(req.EquipmentId)?.chipName));
        checkReloadDonateList();
    }

    /// <summary>Rebuilds the lists only for a new or an ended request, since that scrolls them to the end.</summary>
    private void checkReloadDonateList()
    {
        // Chat lines have the donateId 0. The second test leaves them out, since a trial's notice
        // has an endTime too.
        if (clanData.donateModels.Keys.Except(finalMessages.Select(static line => line.donateId)).Any()
            || finalMessages.Exists(static line => line.donateId != 0 && line.endTime < NTPManager.Instance.time))
        {
            reloadFinalList();
            return;
        }

        // Rows stand in the order of finalMessages, so the index finds the row of each line. A
        // request that is gone from clanData hands null to its row.
        foreach (var (index, line) in finalMessages.Index())
            (msgList.GetItem(index) as ClanChatDonoteCellNode)?.reloadByModel(clanData.donateModels.GetValueOrDefault(line.donateId));
    }

    private void clanQuitAction()
    {
        // Listening ends before the lines are cleared, so that it can't bring back lines of the
        // clan he left.
        Scope.Drop("listening");
        messages.Clear();
        reloadFinalList();
    }
}
