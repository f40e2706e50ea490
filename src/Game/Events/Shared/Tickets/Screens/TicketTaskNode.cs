namespace TicketUI;

/// <summary>The tasks of an event with tickets, under the day's stages if it has any.</summary>
public sealed partial class TicketTaskNode : EventPage<ITicketEvent>
{
    /// <summary>The row of the next task in a section that keeps its order; null for none.</summary>
    private int? nextRow;

    private TicketTaskData Tasks => Event.taskData;

    private TicketWindow Window => (TicketWindow)window;

    /// <summary>Fills the list anew, and scrolls to the next task of a section that keeps its order.</summary>
    public void ShowNext()
    {
        reloadView();
        if (nextRow is { } row)
            taskList.ScrollToItem(row);
    }

    protected override void Show()
    {
        Scope.Listen(educationData, it =>
        {
            it.ticketTaskCompleteEvent += (data, _) => Follow(data);
            it.ticketResetEvent += Follow;
        });
        head.SelectedPage = Tasks.Milestones != null ? "milestones" : Tasks.stageList.Count > 0 ? "stages" : "none";
        if (head.SelectedPage == "stages")
            road.Icon = $"ui://TicketUI/Road{Event.appearance.bannerBg}";
        hintLabel.Text = LocalizedUtils.StringForKey(Window.TaskHint);
        if (Tasks.Milestones is { } milestones)
            milestoneNode.reload(educationNode, milestones, () => educationData.claimTicketTaskMilestones(Event));
        ShowNext();

        void Follow(ITicketEvent data)
        {
            if (data == Event)
                reloadView();
        }
    }

    protected override void OnSelected(bool isSelected)
    {
        if (isSelected)
            ShowNext();
    }

    private void reloadView()
    {
        List<EventRow> rows = Window.TaskPicture is { } picture ? [new(picture, static _ => { })] : [];
        if (Window.TaskHint is { } hint && Tasks.stageList.Count == 0)
            rows.Add(EventRow.Heading(hint));
        if (Tasks.Goals.Count(static goal => goal.IsReady) > 1)
            rows.Add(EventRow.ClaimAll(_ => ClaimAll()));
        nextRow = null;
        foreach (var section in Tasks.Sections)
        {
            if (section.Title != "")
                rows.Add(EventRow.Heading(section.Title));
            var claimed = section.Tasks.TakeWhile(static task => task.status == TaskStatus.Claim).Count();
            if (section.KeepsOrder && claimed < section.Tasks.Count)
                nextRow = rows.Count + claimed;
            rows.AddRange(section.Tasks.OrderBy(task => section.KeepsOrder ? 0 : Band(task)).Select(task =>
                EventRow.Of<TicketTaskCell>(TicketTaskCell.URL, row => row.reload(educationNode, Event, task, Claimed)) with { Subject = task }));
        }

        EventRow.Fill(taskList, rows);
        ShowStages();
    }

    private void ClaimAll()
    {
        educationNode.onClaimReward(educationData.ClaimAllTicketTasks(Event));
        ShowNext();
    }

    /// <summary>Sorts the rows again a second after the last claim, so that they do not move under the player's taps.</summary>
    private void Claimed()
    {
        ShowStages();
        Scope.Fresh(nameof(Claimed)).After(1, ShowNext);
    }

    /// <summary>Sorts the tasks: those that can be claimed come first, then the running ones, then the finished ones.</summary>
    private static int Band(TicketTask task) => task.status switch { TaskStatus.Complete => 0, TaskStatus.Unlock => 1, _ => 2 };

    private void ShowStages()
    {
        var (stages, claimed) = (Tasks.stageList, Tasks.claimedCount);
        if (stages.Count == 0)
            return;

        countLabel.Text = LocalizedUtils.Format("已领{0}件", claimed);
        stageList.Fill(stages, (TicketStageCell cell, TicketTaskStage stage) =>
        {
            cell.Width = stageList.Width / stages.Count;
            cell.reload(educationNode, Event, stage);
        });

        // Each stage has an equal part of the bar, which fills with the tasks from the stage before to its own.
        var reached = stages.TakeWhile(static stage => stage.status != TaskStageStatus.Lock).Count();
        var from = reached == 0 ? 0 : stages[reached - 1].config.count;
        stageBar.Max = stages.Count;
        stageBar.Value = reached == stages.Count
            ? reached
            : reached + Math.Clamp((claimed - from) / (double)(stages[reached].config.count - from), 0, 1);
    }
}

/// <summary>The row of a task: what to do, the progress, and the reward.</summary>
public sealed partial class TicketTaskCell
{
    /// <param name="claimed">Called after the reward was given.</param>
    public void reload(EducationUI.EducationNode educationNode, ITicketEvent data, TicketTask task, Action claimed)
    {
        Scope.Renew(educationNode);
        var rewards = task.config.reward;
        rewardNode.reload(rewards);
        extraList.Fill(rewards.Skip(1).ToList(), (CommonUI.ItemNode cell, SimpleRewardConfig reward) => cell.reload(reward));
        hasGuide.SelectedIndex = educationNode.hadGuideTaskTypeList.Contains(task.taskType) ? 1 : 0;
        isDaily.SelectedIndex = task.config.isDaily ? 1 : 0;
        Scope.Listen(task, it =>
        {
            it.statAction += _ => ShowProgress();
            it.resetAction += _ => ShowProgress();
            it.completeAction += _ => ShowProgress();
            it.claimAction += _ => ShowProgress();
        });
        Scope.On(btn.Clicked, () =>
        {
            if (educationNode.mainData.claimTicketTask(data, task) is not { } given)
                return;

            educationNode.onClaimReward(given, itemNode: rewardNode);
            claimed();
        });
        Scope.On(moveBtn.Clicked, () => educationNode.doHDTaskGuideAction(task.taskType));
        ShowProgress();

        void ShowProgress()
        {
            status.SelectedPage = TaskRows.PageOf(task.status);
            slip.ShowSlip(data, task.status);
            isLocked.SelectedIndex = task.isLocked ? 1 : 0;
            descLabel.Text = task.desc;
            progressBar.ShowProgress(task.count, task.target);
        }
    }
}

/// <summary>The reward for a number of claimed tasks, at its place on the bar.</summary>
public sealed partial class TicketStageCell
{
    public void reload(EducationUI.EducationNode educationNode, ITicketEvent data, TicketTaskStage stage)
    {
        Scope.Renew(educationNode);
        itemNode.reload(stage.config.reward);
        itemNode.Touchable = true;
        countLabel.Text = ObjectConvert.toString(stage.config.count, "");
        Scope.Listen(stage, it => it.changed += ShowStatus);
        Scope.On(btn.Clicked, () =>
        {
            if (educationNode.mainData.claimTicketTaskStage(data, stage) is { } given)
                educationNode.onClaimReward(given, itemNode: itemNode);
        });
        ShowStatus();

        void ShowStatus()
        {
            status.SelectedIndex = (int)stage.status;
            btn.Visible = stage.status == TaskStageStatus.Unlock;
            itemNode.Touchable &= !btn.Visible; // so that a second tap after the claim doesn't open the reward's description
        }
    }
}
