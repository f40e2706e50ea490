/*
 * Lists a weapon's levels as cells, reveals the newly reached ones and keeps a tip for the next
 * milestone. OnInit fills the list and starts the first reveal; upgradeLevelAction later leads
 * through OnLevelGained to another. Each cell holds its own lit state, so weaponData can be marked
 * as viewed before the animation runs. The field sequence is set just while a reveal is scheduled,
 * and SkipReveal relies on that.
 */
using EquipmentUI;

namespace Game.Meta;

/// <summary>All levels of a weapon type. Lights up those reached since the last visit, and sells more.</summary>
public sealed partial class WeaponLevelInfoWindow : BattleWindow<WeaponLevelInfoMainNode, WeaponLevelInfoNode>
{
    /// <summary>The number of levels from one milestone to the next.</summary>
    public const int Block = 10;

    private const int MostLevelsListed = 1000;
    private const float ScrollSpeed = 5000;

    private readonly WeaponData weaponData;
    /// <summary>
    /// Index i stands for level i + 1, which holds as long as getSkillByLevel returns a skill for
    /// every listed level.
    /// </summary>
    private readonly List<EquipmentSkillConfig> skills;
    private TweenSequence? sequence;

    public WeaponLevelInfoWindow(WeaponData weaponData)
    {
        this.weaponData = weaponData;
        var levels = Enumerable.Range(1, Math.Min(weaponData.config.maxLevel, MostLevelsListed));
        skills = [.. levels.Select(weaponData.getSkillByLevel).OfType<EquipmentSkillConfig>()];
    }

    public override BattleWindowPauseType pauseType => BattleWindowPauseType.Never;

    public override int showResource => Resource.Gem;

    private ScrollPane Pane => viewNode.list.Scroll!;

    private List<WeaponLevelInfoCellNode> nodeList => [.. viewNode.list.Children.OfType<WeaponLevelInfoCellNode>()];

    protected override void OnInit()
    {
        base.OnInit();
        viewNode.bg.Text = LocalizedUtils.Format("{0}熟练度", weaponData.config.localizedName);
        viewNode.weaponType.SelectedIndex = weaponData.id - 1;
        viewNode.list.Fill(skills, (WeaponLevelInfoCellNode cell, EquipmentSkillConfig skill) => cell.reload(weaponData, skill));
        // The tip and the reveal below read cell.Y, so the cells need their positions before
        // OnInit goes on.
        viewNode.list.LayoutNow();
        viewNode.Clicked.Add(SkipReveal);
        Pane.Scrolled.Add(reloadCurTipSkill);
        Scope.Listen(weaponData, it =>
        {
            it.expChangeAction += _ => ShowExp();
            it.upgradeLevelAction += _ => OnLevelGained();
        });

        OfferLevels();
        ShowLevel();
        ShowExp();
        reloadCurTipSkill();
        playNewAnime(leadIn: 0.5f);
    }

    private void OnLevelGained()
    {
        ShowLevel();
        // Buy takes the payment before it adds the levels, so a refresh triggered by the payment
        // still shows the price at the old level.
        reloadLevelUpBtn();
        educationData.viewWeaponLevel(weaponData);
        Scope.After(0.1f, () => playNewAnime(leadIn: 0));
    }

    private void ShowLevel()
    {
        viewNode.levelLabel.Text = LocalizedUtils.Format("Lv.{0}", weaponData.level);
        viewNode.skillDescLabel.Text = weaponData.getSkillByLevel(weaponData.level + 1) switch
        {
            null => LocalizedUtils.Format("你对{0}的理解已经臻于化境，无人能及!", weaponData.config.localizedName),
            { IsNamedSkill: true } => LocalizedUtils.Format("下一级:解锁技能{0}", weaponData.level + 1),
            var next => LocalizedUtils.Format("下一级:{0}", next.localizedDesc),
        };
    }

    private void ShowExp()
    {
        viewNode.expBar.Visible = !weaponData.isMaxLevel;
        viewNode.foot.Visible = weaponData.isMaxLevel;
        (viewNode.expBar.Max, viewNode.expBar.Value) = (weaponData.needExp, Math.Floor(weaponData.exp));
    }

    private void reloadCurTipSkill()
    {
        var (cells, bottom) = (nodeList, Pane.PosY + viewNode.list.Height);
        // Rounds up to the last cell of the block of ten: if index 12 is the last in view, 12 / 10
        // * 10 + 9 = 19, which is level 20. With 15 cells, index 19 doesn't exist and the tip
        // hides.
        var milestone = cells.FindLastIndex(cell => cell.Y <= bottom) / Block * Block + Block - 1;
        var isAtEnd = milestone == cells.Count - 1 && cells[^1].Y + cells[^1].Height <= bottom + 1;
        viewNode.tipLabel.Show(isAtEnd ? null : skills.ElementAtOrDefault(milestone));
    }

    /// <summary>Scrolls to each newly reached level in turn. All are marked as seen at once, even if the window closes.</summary>
    private void playNewAnime(float leadIn)
    {
        educationData.viewWeaponLevel(weaponData);
        sequence?.Stop();
        sequence = null;
        // Cells left dark by a stopped sequence are found again here, so a level gained during a
        // reveal loses none.
        var waiting = nodeList.FindAll(static cell => cell.needPlayNewAnime);
        if (waiting.Count == 0)
        {
            CentreCurrentLevel();
            return;
        }

        var previous = Pane.PosY + viewNode.list.Height / 2;
        sequence = UIAction.createSequence(this).Wait(leadIn);
        foreach (var cell in waiting)
        {
            // The pause grows with the distance, so the cell lights up after the scroll: 1000
            // units take 1000 / 5000 + 1/15, about 0.27 seconds.
            sequence.Call(() => Centre(cell)).Wait(Math.Abs(cell.Y - previous) / ScrollSpeed + 1 / 15f).Call(() => cell.playNewAnime())
                .Wait(0.2f);
            previous = cell.Y;
        }

        sequence.Call(() => sequence = null);
    }

    private void SkipReveal()
    {
        if (sequence == null)
            return;

        sequence.Stop();
        sequence = null;
        foreach (var cell in nodeList.Where(static cell => cell.needPlayNewAnime))
            cell.playNewAnime(needAni: false);
        CentreCurrentLevel();
    }

    private void CentreCurrentLevel()
    {
        // Level 0 or a level beyond the list finds no cell, and the list stays where it is.
        if (nodeList.ElementAtOrDefault(weaponData.level - 1) is { } cell)
            Centre(cell);
    }

    /// <summary>
    /// Puts the middle of the cell in the middle of the list: Y 1000, height 100 and a list of 600
    /// give 1000 - 250 = 750.
    /// </summary>
    private void Centre(UIObject cell) => Pane.SetPos(0, cell.Y + (cell.Height - viewNode.list.Height) / 2, animate: true);
}
