using EducationUI;

namespace TalentUI;

/// <summary>A sect: its scene, and below it a shelf with its books.</summary>
public partial class SectBookSectNode
{
    private const int BooksPerBoard = 6;
    private const float Rim = 12;

    public void reload(EducationNode educationNode, SectData sectData)
    {
        Scope.Renew(educationNode);
        var books = sectData.book.bookList;
        sect.SelectedIndex = sectData.id - 1;
        title.Text = sectData.config.localizedName;
        descLabel.Text = LocalizedUtils.StringForKey(sectData.config.desc);
        lowerShelf.Visible = books.Count > BooksPerBoard;
        Height = lowerShelf.Top + (lowerShelf.Visible ? lowerShelf.Height : 0) + Rim;

        SectBookCellNode? prevNode = null;
        bookList.Fill(books, (SectBookCellNode cell, BookData book) =>
        {
            cell.reload(educationNode, book, prevNode);
            prevNode = cell;
        });
        Scope.Listen(educationNode.mainData, it =>
        {
            it.gainBookAction += _ => Count();
            it.ungainBookAction += _ => Count();
        });
        Count();

        void Count() => countLabel.Text = $"{books.Count(static book => !book.IsLocked)}/{books.Count}";
    }
}
