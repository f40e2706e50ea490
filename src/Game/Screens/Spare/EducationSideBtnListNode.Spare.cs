/*
 * Takes a side button out of Scope, btnList and the displayed list together, so that none of them
 * keeps it.
 */
namespace EducationUI;

partial class EducationSideBtnListNode
{
    public void removeBtn(ISideBtn btn, bool needReloadView = true, bool dispose = false)
    {
        Scope.Drop(btn);
        btnList.Remove(btn);
        list.RemoveChild((UIObject)btn, dispose);
        if (needReloadView)
            reloadView();
    }
}
